/*
 * Polish texts for the chat history with a character, its empty state and the renaming of a chat
 * title.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historia Chat' },
  empty: { label: 'Nic tu jeszcze nie ma', btnTxt: 'Rozpocznij Chat' },
  editTitle: 'Edytuj tytuł',
  updateTitleSuccess: 'Tytuł został zmieniony',
  updateTitleError: 'Nie udało się zmienić tytułu',
} satisfies Namespace<'roleChatHistory'>;
