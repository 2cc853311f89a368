/*
 * German texts of the chat list, with its favorites, the actions on a chat and the empty state,
 * each text wrapped in a label.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Meine Favoriten' },
  seeAll: { label: 'Alle anzeigen' },
  recentChats: { label: 'Letzte Chats' },
  remove: { label: 'Entfernen' },
  pin: { label: 'Anheften' },
  unpin: { label: 'Lösen' },
  banned: { label: 'Gesperrt' },
  empty: { label: 'Du hast noch keinen Chat begonnen.', btnTxt: 'Jetzt entdecken' },
} satisfies Namespace<'chatHistory'>;
