import {
  canAddNewChatApi,
  getUserChatListApi,
  getUserChatListByRoleApi,
  updateConvReadApi,
} from '@/core/api/chat';
import type { ConversationItem } from '@/core/api/chat-records';
import { getFavouriteRoleListApi } from '@/core/api/role';
import { appEvents } from '@/core/app-events';
import { timeZone } from '@/platform/time-zone';
import { updateChatItems, updateShowHistoryLimitPopup } from '@/state/chat';
import { updateFavoritesLists, updateTalkLists } from '@/state/favorites';
import { store } from '@/state/store';

import { currentUserId } from './user';

/**
 * Many screens reload the same list. Call the result when asking; what it gives tells whether the reply may still be
 * shown: not after the reply to a later question.
 */
function replyOrder() {
  let asked = 0;
  let shown = 0;
  return () => {
    const number = ++asked;
    return () => {
      if (number < shown) return false;
      shown = number;
      return true;
    };
  };
}

const askForRows = replyOrder();
const askForHistory = replyOrder();
const askForFavorites = replyOrder();

/** The rows of the chats tab. Tells whether they came. */
export async function getTalkLists(): Promise<boolean> {
  const mayShow = askForRows();
  const { code, data } = await getUserChatListApi({ userId: currentUserId(), userTimeZone: timeZone() });
  if (code === 0 && mayShow()) store.dispatch(updateTalkLists(data ?? []));
  return code === 0;
}

/** The user's conversations with the current character. Tells whether they came. */
export async function loadConversationsWith(roleId: string): Promise<boolean> {
  const mayShow = askForHistory();
  const { code, data } = await getUserChatListByRoleApi({ userId: currentUserId(), roleId });
  if (code === 0 && store.getState().role.roleInfo?.id === roleId && mayShow())
    store.dispatch(updateChatItems(data ?? []));
  return code === 0;
}

/** Only a plain "no" stops a further conversation: without an answer the service refuses it by itself. */
export async function mayAddChat(roleId: string): Promise<boolean> {
  const { data } = await canAddNewChatApi({ roleId, userId: currentUserId() });
  if (data?.status !== 'N') return true;
  store.dispatch(updateShowHistoryLimitPopup(true));
  return false;
}

/** After a conversation began, was emptied or went: both lists show it. */
export const reloadConversations = (roleId: string) =>
  Promise.all([loadConversationsWith(roleId), getTalkLists()]);

export const sendReadMark = (convId: string) => updateConvReadApi({ isRead: true, convId, source: 'diary' });

/** The list is read after the mark has arrived, or it would bring the dot back. */
export function markRead(convId: string) {
  if (convId) void sendReadMark(convId).then(getTalkLists);
}

/** Changes the rows of the chats tab as they stand now. */
export const changeTalkLists = (change: (rows: ConversationItem[]) => ConversationItem[]) =>
  void store.dispatch(updateTalkLists(change(store.getState().favorites.chatLists)));

/** Keeps the unread dots right while the tabs stand, also before the chats tab was ever opened. */
export function followConversations(): () => void {
  void getTalkLists();
  return appEvents.on('refresh_chat_history', ({ conv_id, is_read }) => {
    changeTalkLists((rows) => rows.map((row) => (row.conv_id === conv_id ? { ...row, is_read } : row)));
    if (is_read) void sendReadMark(conv_id);
  });
}

export async function getFavouriteRoleList() {
  const mayShow = askForFavorites();
  const { code, data } = await getFavouriteRoleListApi({ userId: currentUserId() });
  if (code === 0 && mayShow()) store.dispatch(updateFavoritesLists(data ?? []));
}
