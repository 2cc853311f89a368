import { currentUserId, setHearts } from '@/actions/user';
import { getChooseModelListApi } from '@/core/api/chat';
import { getRoleInfoApi } from '@/core/api/role';
import { DEFAULT_TEXT_SIZE, getTextSizeKey } from '@/core/chat-text-size';
import { CHAT_MODE_POPUP_SHOWN, TEXT_SIZE_RED_DOT_KEY } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { updateHadJumpPayOnChat, updateShowChatModePopup, updateTextSize } from '@/state/chat';
import { updateTextSizeRedDot } from '@/state/red-dot';
import { updateRoleInfo, type RoleInfo } from '@/state/role';
import { store } from '@/state/store';

import { getCacheJumpPayMark } from './offers';
import type { StepSession } from './step-session';

export const storedTextSize = (userId: string) =>
  Number(storage.get(getTextSizeKey(userId))) || DEFAULT_TEXT_SIZE;

/** What the user chose or saw on this device. */
export function restoreChatSettings() {
  store.dispatch(updateTextSize(storedTextSize(currentUserId())));
  store.dispatch(updateHadJumpPayOnChat(getCacheJumpPayMark()));
  void store.dispatch(updateTextSizeRedDot(storage.get(TEXT_SIZE_RED_DOT_KEY) === 'true'));
}

/** The full record of the character; the screen that led here had only part of it. */
export async function loadRole(session: StepSession) {
  const { roleId } = session;
  const { code, data } = await getRoleInfoApi({ userId: currentUserId(), roleId });
  // Another character may be the current one by now.
  if (code === 0 && data && store.getState().role.roleInfo?.id === roleId)
    store.dispatch(updateRoleInfo(data as RoleInfo));
}

/** The models that write replies. On the first visit the user is asked to choose. */
export async function loadModels(session: StepSession) {
  const user = currentUserId();
  if (!user) return;
  const { code, data } = await getChooseModelListApi({ userId: user });
  if (code !== 0) return;
  session.setPage({ modelList: data?.data ?? [], currentModel: data?.currentModel ?? '' });
  setHearts(user, data?.messages ?? 0);
  // The one time must not be used up on a page that was left meanwhile.
  if (!session.page.isOwner || storage.get(CHAT_MODE_POPUP_SHOWN)) return;
  storage.set(CHAT_MODE_POPUP_SHOWN, 'true');
  store.dispatch(updateShowChatModePopup(true));
}
