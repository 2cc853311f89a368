/*
 * French texts for a chat list with favourites and recent chats, including the actions to pin,
 * unpin and remove an entry.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Mes favoris' },
  seeAll: { label: 'Tout voir' },
  recentChats: { label: 'Discussions récentes' },
  remove: { label: 'Retirer' },
  pin: { label: 'Épingler' },
  unpin: { label: 'Détacher' },
  banned: { label: 'Banni' },
  empty: { label: "You haven't started a chat yet.", btnTxt: 'Explore One' },
} satisfies Namespace<'chatHistory'>;
