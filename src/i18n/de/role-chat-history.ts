/*
 * Provides the German texts for the chat history, its empty state and the renaming of entries.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Chatverlauf' },
  empty: { label: 'Noch keine Einträge', btnTxt: 'Chat starten' },
  editTitle: 'Titel bearbeiten',
  updateTitleSuccess: 'Titel geändert',
  updateTitleError: 'Der Titel konnte nicht geändert werden',
} satisfies Namespace<'roleChatHistory'>;
