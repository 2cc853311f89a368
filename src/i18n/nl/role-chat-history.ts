/*
 * Holds the Dutch texts for the chat history list and for renaming a conversation in it.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Chatgeschiedenis' },
  empty: { label: 'Hier staat nog niets', btnTxt: 'Start Gesprek' },
  editTitle: 'Titel bewerken',
  updateTitleSuccess: 'Titel bijgewerkt',
  updateTitleError: 'Titel bijwerken mislukt',
} satisfies Namespace<'roleChatHistory'>;
