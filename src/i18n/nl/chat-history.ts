/*
 * Supplies the Dutch texts of the chat overview: favourites, recent chats, the actions on a chat
 * and the hint for an empty list.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Mijn Favorieten' },
  seeAll: { label: 'Alles Bekijken' },
  recentChats: { label: 'Recente Gesprekken' },
  remove: { label: 'Wissen' },
  pin: { label: 'Vastmaken' },
  unpin: { label: 'Losmaken' },
  banned: { label: 'Verbannen' },
  empty: { label: 'Je bent nog geen gesprek begonnen.', btnTxt: 'Ontdek Er Een' },
} satisfies Namespace<'chatHistory'>;
