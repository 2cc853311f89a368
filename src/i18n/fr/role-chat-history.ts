/*
 * French text for a chat history page: its title, the empty state with its button, and the wording
 * for renaming a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historique des conversations' },
  empty: { label: "Il n'y a encore rien ici", btnTxt: 'Commencer à Chatter' },
  editTitle: 'Modifier le titre',
  updateTitleSuccess: 'Titre mis à jour',
  updateTitleError: 'Échec de la mise à jour du titre',
} satisfies Namespace<'roleChatHistory'>;
