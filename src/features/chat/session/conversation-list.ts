/*
 * Reads the user's conversations from the service into the store and tells the service which one
 * was read; a refused call leaves the rows in the store as they were.
 */
import { getUserChatListApi, getUserChatListByRoleApi, updateConvReadApi } from '@/core/api/chat';
import { timeZone } from '@/platform/time-zone';
import { updateChatItems } from '@/state/chat';
import { updateTalkLists } from '@/state/favorites';
import { store } from '@/state/store';

const userId = () => store.getState().user.user?.id ?? '';

/** The rows of the chats tab. */
export async function getTalkLists() {
  const { code, data } = await getUserChatListApi({ userId: userId(), userTimeZone: timeZone() });
  if (code === 0) store.dispatch(updateTalkLists(data ?? []));
}

export function markRead(convId: string) {
  if (!convId) return;
  void updateConvReadApi({ isRead: true, convId, source: 'diary' });
  void getTalkLists();
}

/** The user's conversations with one character. */
export async function loadConversationsWith(roleId: string) {
  const { code, data } = await getUserChatListByRoleApi({ userId: userId(), roleId });
  // The store may have turned to another character during the call, whose rows these must not
  // replace.
  if (code === 0 && store.getState().role.roleInfo?.id === roleId)
    store.dispatch(updateChatItems(data ?? []));
}
