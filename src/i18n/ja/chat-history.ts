/*
 * Supplies the Japanese text of a chat list, including pin and remove actions; the empty state
 * carries button text besides its message.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'お気に入り' },
  seeAll: { label: 'すべて見る' },
  recentChats: { label: '最近のチャット' },
  remove: { label: '削除' },
  pin: { label: '固定' },
  unpin: { label: '固定解除' },
  banned: { label: 'ブロックされました' },
  empty: { label: 'まだチャットを始めていません。', btnTxt: '探してみる' },
} satisfies Namespace<'chatHistory'>;
