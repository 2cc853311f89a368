/*
 * Selection lives in the chat list itself, as a `checked` flag on the messages, so there is no
 * second list to keep in step. A tap flips the flag, and collecting or deleting reads the flagged
 * messages back in list order. The batch buttons merely open a popup; the deletion itself runs
 * after the confirmation and ends selection mode before it calls the service.
 */
import { changeMessages, patchMessage } from '@/actions/messages';
import { triggerEvent } from '@/core/analytics';
import { deleteBatchMsgApi } from '@/core/api/chat';
import { CHECK_STATUS, type ChatMessage } from '@/core/chat-lists';
import { MULTISELECT_COLLECT, MULTISELECT_DELETE } from '@/core/event-names';
import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { updateIsCheckChatList, updateShowBatchDeletePopup, updateShowCollectPopup } from '@/state/chat';
import { store } from '@/state/store';

import { deleteMessages } from './delete-messages';
import type { StepSession } from './step-session';

const MOST = 99;

/** Oldest first. */
export const checkedMessages = () => store.getState().chat.chatLists.filter(({ checked }) => checked);

/** Only what was delivered and may be shown can be selected. */
export function onTap({ msg_id, __error, content_list, page, checked }: ChatMessage) {
  // The variant on display decides, and a missing `page` counts as 0. A message without content
  // fails this test too.
  if (__error || content_list?.[page ?? 0]?.check_status !== CHECK_STATUS.success) return;
  // The limit holds back additions alone: with 99 checked, a tap on a checked message still frees
  // a place.
  if (!checked && checkedMessages().length >= MOST)
    sayError(localize('chat.checkMessagesLength', { MYCODE: MOST }));
  else patchMessage(msg_id, () => ({ checked: !checked }));
}

/** Starts the selection anew. */
export const confirmAllCheck = () =>
  changeMessages((list) => list.map((one) => (one.checked ? { ...one, checked: false } : one)));

export function toCancleCheckMode() {
  store.dispatch(updateIsCheckChatList(false));
  confirmAllCheck();
}

export function onBatchCollect() {
  if (!checkedMessages().length) return;
  void triggerEvent(MULTISELECT_COLLECT);
  store.dispatch(updateShowCollectPopup(true));
}

export function onBatchDelete(session: StepSession) {
  const [oldest] = checkedMessages();
  if (!oldest) return;
  void triggerEvent(MULTISELECT_DELETE);
  // The first message in the list is the opening only once the whole history is loaded; before
  // that, older ones may still be missing above it. Checking the oldest selected message is
  // enough, because the selection keeps the order of the list.
  const isOpening =
    session.page.historyComplete && oldest.msg_id === store.getState().chat.chatLists[0]?.msg_id;
  if (isOpening) sayError(localize('ugc.deleteFirstMessageToast'));
  else store.dispatch(updateShowBatchDeletePopup(true));
}

/** Confirmed: the selected messages leave the conversation. */
export async function deleteBatchMsg(session: StepSession) {
  // Must be read before `toCancleCheckMode` clears the flags, or nothing would be left to delete.
  const msgIds = checkedMessages().map(({ msg_id }) => msg_id);
  const ids = session.chatIds();
  store.dispatch(updateShowBatchDeletePopup(false));
  toCancleCheckMode();
  await deleteMessages(session, msgIds, (storedIds) => deleteBatchMsgApi({ ...ids, msgIds: storedIds }));
}
