/*
 * Italian labels for the chat list, including pin and unpin actions, and an empty state whose
 * button leads to exploring.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'I miei preferiti' },
  seeAll: { label: 'Vedi tutti' },
  recentChats: { label: 'Chat recenti' },
  remove: { label: 'Rimuovi' },
  pin: { label: 'Fissa' },
  unpin: { label: 'Stacca' },
  banned: { label: 'Bloccato' },
  empty: { label: 'Non hai ancora iniziato una chat.', btnTxt: 'Esplora' },
} satisfies Namespace<'chatHistory'>;
