/*
 * Words the chat list in Russian, including its pin and remove actions and the button text offered
 * when no chat exists yet.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Мое избранное' },
  seeAll: { label: 'Все' },
  recentChats: { label: 'Недавние чаты' },
  remove: { label: 'Удалить' },
  pin: { label: 'Закрепить' },
  unpin: { label: 'Открепить' },
  banned: { label: 'Заблокирован' },
  empty: { label: 'Вы еще не начали ни одного чата.', btnTxt: 'Найти персонажа' },
} satisfies Namespace<'chatHistory'>;
