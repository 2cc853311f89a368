/*
 * Italian texts for the chat history list, its empty state and the renaming of a chat's title.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Cronologia chat' },
  empty: { label: "Qui non c'è ancora niente", btnTxt: 'Inizia a chattare' },
  editTitle: 'Modifica titolo',
  updateTitleSuccess: 'Titolo aggiornato',
  updateTitleError: 'Impossibile aggiornare il titolo',
} satisfies Namespace<'roleChatHistory'>;
