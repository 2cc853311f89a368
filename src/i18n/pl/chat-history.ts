/*
 * Polish labels for the chat list, its pin and remove actions, and the empty state, which alone
 * adds a button text, btnTxt, beside its label.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Moje ulubione' },
  seeAll: { label: 'Zobacz wszystkie' },
  recentChats: { label: 'Ostatnie rozmowy' },
  remove: { label: 'Usuń' },
  pin: { label: 'Przypnij' },
  unpin: { label: 'Odepnij' },
  banned: { label: 'Zablokowany' },
  empty: { label: 'Nie rozpocząłeś jeszcze żadnej rozmowy.', btnTxt: 'Odkryj postacie' },
} satisfies Namespace<'chatHistory'>;
