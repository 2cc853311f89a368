/*
 * Portuguese captions for the chat list and its pin, unpin and remove actions; empty also carries
 * btnTxt, the caption of its button.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Meus Favoritos' },
  seeAll: { label: 'Ver Todos' },
  recentChats: { label: 'Chats Recentes' },
  remove: { label: 'Remover' },
  pin: { label: 'Fixar' },
  unpin: { label: 'Desafixar' },
  banned: { label: 'Banido' },
  empty: { label: 'Você ainda não iniciou nenhum chat.', btnTxt: 'Explorar' },
} satisfies Namespace<'chatHistory'>;
