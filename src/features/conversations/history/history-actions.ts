import { getTalkLists } from '@/actions/conversations';
import { optimistic } from '@/actions/optimistic';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { deleteChatApi, updateConvTitleApi } from '@/core/api/chat';
import type { RoleConversation } from '@/core/api/chat-records';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { removeHTMLTags } from '@/core/text/display-html';
import { sayError, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import {
  updateChatItems,
  updateChatLists,
  updateConvId,
  updateShowDeletePopup,
  updateTotalScore,
} from '@/state/chat';
import { store } from '@/state/store';

import { placedAt, without } from '../row-order';

/** The slice holds the conversations of the current character only: a late change to those of another is dropped. */
function changeRows(roleId: string, change: (rows: RoleConversation[]) => RoleConversation[]) {
  const { chat, role } = store.getState();
  if (role.roleInfo?.id === roleId) store.dispatch(updateChatItems(change(chat.chatItems)));
}

export const tellAbout = (roleId: string, event: string) =>
  void triggerEvent(event, { characterid: roleId, charactername: store.getState().role.roleInfo?.role_name });

/** The chat below loads the conversation; until then nothing of the last one may stand under it. */
export function switchTo({ conv_id }: RoleConversation) {
  if (conv_id === store.getState().chat.convId) return;
  store.dispatch(updateChatLists([]));
  store.dispatch(updateTotalScore(0));
  store.dispatch(updateConvId(conv_id));
  appEvents.emit('refresh-chat');
}

/** The open conversation stays and is only emptied: the chat does that, and then reads the lists again. */
export async function deleteConversation(roleId: string, row: RoleConversation) {
  const { convId, chatItems } = store.getState().chat;
  store.dispatch(updateShowDeletePopup(false));
  if (row.conv_id === convId) return appEvents.emit('reset-chat');

  const index = chatItems.findIndex(({ conv_id }) => conv_id === row.conv_id);
  const isGone = await optimistic(
    () => changeRows(roleId, (rows) => without(rows, row)),
    () => deleteChatApi({ userId: currentUserId(), roleId, convId: row.conv_id }),
    () => changeRows(roleId, (rows) => placedAt(rows, row, index)),
  );
  if (isGone) void getTalkLists();
}

/** Tells whether the title was saved; the user has been told either way. */
export async function updateConvTitle(roleId: string, convId: string, title: string): Promise<boolean> {
  const { code, msg } = await updateConvTitleApi({ convId, title: removeHTMLTags(title) });
  if (code !== 0) {
    // The words of a failure on the device are meant for its makers.
    sayError((code !== CODES.no_reply && msg) || localize('roleChatHistory.updateTitleError'));
    return false;
  }
  changeRows(roleId, (rows) => rows.map((row) => (row.conv_id === convId ? { ...row, title } : row)));
  showToast({ type: 'success', text1: localize('roleChatHistory.updateTitleSuccess') });
  return true;
}
