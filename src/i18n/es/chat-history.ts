/*
 * Supplies the Spanish texts for a chat list with favourites, recent chats and pinning. The empty
 * text comes with its own button wording, btnTxt, which invites the user to explore.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Mis Favoritos' },
  seeAll: { label: 'Ver Todo' },
  recentChats: { label: 'Chats Recientes' },
  remove: { label: 'Quitar' },
  pin: { label: 'Fijar' },
  unpin: { label: 'Desfijar' },
  banned: { label: 'Bloqueado' },
  empty: { label: 'Aún no has iniciado ningún chat.', btnTxt: 'Explorar' },
} satisfies Namespace<'chatHistory'>;
