/*
 * Traditional Chinese text for the recent chats list: favorites, pinning, removal, the banned mark
 * and the empty state.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: '我的收藏' },
  seeAll: { label: '查看全部' },
  recentChats: { label: '最近的聊天' },
  remove: { label: '移除' },
  pin: { label: '置頂' },
  unpin: { label: '取消置頂' },
  banned: { label: '已封禁' },
  empty: { label: '您還沒有開始任何聊天。', btnTxt: '去探索' },
} satisfies Namespace<'chatHistory'>;
