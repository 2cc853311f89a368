/*
 * Carries out what a press or a swipe on a conversation asks for. Pin and removal each pair a
 * change of the stored list with a request, and take a `restorer` beforehand that can put the row
 * back. Opening a chat sends its read mark as well.
 */
import { changeTalkLists, sendReadMark } from '@/actions/conversations';
import { openChat } from '@/actions/open-chat';
import { optimistic, toggleOnServer } from '@/actions/optimistic';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { deleteUserChatListApi, setPinChatApi } from '@/core/api/chat';
import type { ConversationItem } from '@/core/api/chat-records';
import { CHATLIST_CLICK, CONVERSATION_PIN, CONVERSATION_UNPIN } from '@/core/event-names';
import { timeZone } from '@/platform/time-zone';
import { store } from '@/state/store';

import { placedAt, withPinFlipped, without } from '../row-order';

/** Remembers a row as it stands, for the case that the service refuses to change it. */
function restorer(row: ConversationItem) {
  // The index is taken now, but the rows are read when the restore runs, so other changes made in
  // between are kept.
  const index = store.getState().favorites.chatLists.findIndex(({ conv_id }) => conv_id === row.conv_id);
  return () => changeTalkLists((rows) => placedAt(rows, row, index));
}

export function onPinChatAction(row: ConversationItem) {
  const { role_id: roleId, role_name: charactername, is_pinned: wasPinned } = row;
  const restore = restorer(row);
  void triggerEvent(wasPinned ? CONVERSATION_UNPIN : CONVERSATION_PIN, {
    characterid: roleId,
    charactername,
    source: 'chat-history',
  });
  void toggleOnServer(`pin:${roleId}`, {
    isOn: !wasPinned,
    // For a row that was not pinned, true flips the pin and false restores the old row; for a
    // pinned row it is the other way round. Going back thus returns the row to its former place
    // too, not just to its former mark.
    show: (isOn) => (isOn === !wasPinned ? changeTalkLists((rows) => withPinFlipped(rows, row)) : restore()),
    call: (isOn) => setPinChatApi({ userId: currentUserId(), roleId, status: isOn ? 'pin' : 'unpin' }),
  });
}

export function onDeleteAction(row: ConversationItem) {
  const { role_id: roleId, conv_id: convId } = row;
  // The argument `restorer(row)` is evaluated before `optimistic` itself runs. Made after the
  // removal, it would look for a row that is gone and keep the index -1.
  void optimistic(
    () => changeTalkLists((rows) => without(rows, row)),
    () => deleteUserChatListApi({ userId: currentUserId(), roleId, convId, userTimeZone: timeZone() }),
    restorer(row),
  );
}

/** The dot stays for now: it goes when the chat has read the list again. */
export function toChat(row: ConversationItem) {
  void triggerEvent(CHATLIST_CLICK);
  // The character's id is `role_id` in the row, but `openChat` is given it as `id`.
  openChat({ ...row, id: row.role_id }, row.conv_id);
  void sendReadMark(row.conv_id);
}
