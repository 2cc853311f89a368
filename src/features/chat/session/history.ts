import { changeMessages } from '@/actions/messages';
import { getContextApi, newChatApi, resetConvApi } from '@/core/api/chat';
import type { ContextReply, ConversationReply } from '@/core/api/chat-records';
import { formChatLists } from '@/core/chat-lists';
import { CODES, ROLE_STATUS } from '@/core/codes';
import { CHAT_PREFIX } from '@/core/storage-keys';
import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import { storage } from '@/platform/storage';
import {
  updateChatLists,
  updateConnectedDays,
  updateConvId,
  updateCurrentPersona,
  updateEnableVoice,
  updateLoading,
  updateMsgSendingLocked,
  updatePinChat,
  updateShowDeletePopup,
  updateShowMorePopup,
  updateShowResetPopup,
  updateShowVoiceEntry,
  updateTotalScore,
} from '@/state/chat';
import { updateRoleInfo } from '@/state/role';
import { store } from '@/state/store';

import { chooseAffinity } from './affinity-choice';
import type { ChatSession } from './chat-session';
import { markRead } from './conversation-list';
import { countDiaryDots, readEntryDots } from './entry-dots';

export const PAGE_SIZE = 20;

const emptyMessage = { finalInput: '', updateMsgId: '', updateIdx: 0 } as const;

/** The newest page of the open conversation. */
export const newestPage = (session: ChatSession) =>
  getContextApi({ ...session.here(), ...emptyMessage, limit: PAGE_SIZE });

/** Without `silent` the loading layer covers the page meanwhile. */
export async function loadConversation(session: ChatSession, silent: boolean) {
  if (!store.getState().user.user) return;
  const { isOpen } = session.bind({ anew: true });
  session.setPage({ loadFailed: false });
  if (!silent) store.dispatch(updateLoading(true));
  readEntryDots(session);
  store.dispatch(updateMsgSendingLocked(false));

  const { code, data } = await newestPage(session);
  if (!isOpen()) return;
  if (code === 0 && data) showContext(session, data);
  else if (code === CODES.un_dialog) {
    refusePrivate();
    store.dispatch(updateRoleInfo({ role_status: ROLE_STATUS.deleted }));
  } else session.setPage({ loadFailed: !store.getState().chat.chatLists.length });
  store.dispatch(updateLoading(false));
}

const refusePrivate = () => showToast({ type: 'chatToast', text1: localize('chat.privateChatToast') });

function showContext(session: ChatSession, data: ContextReply) {
  showConversation(session, data);
  store.dispatch(updatePinChat(data.pin_chat ?? false));
  store.dispatch(updateEnableVoice(data.enable_voice ?? false));
  store.dispatch(updateShowVoiceEntry(data.voice_id ?? null));
  markRead(data.conv_id);
  const draft = storage.get(CHAT_PREFIX + data.conv_id);
  if (!draft) return;
  session.setPage({ inputText: draft });
  setTimeout(() => session.focusInput(), 16.7);
}

function showConversation(session: ChatSession, data: ConversationReply) {
  const history = formChatLists(data.chat_history) ?? [];
  session.setPage({ historyComplete: history.length < PAGE_SIZE });
  session.list.holdEnd();
  store.dispatch(updateConvId(data.conv_id));
  store.dispatch(updateChatLists(history));
  store.dispatch(updateTotalScore(data.total_score ?? 0));
  store.dispatch(updateConnectedDays(data.connected_days ?? 0));
  store.dispatch(updateCurrentPersona(data.persona_info ?? null));
  chooseAffinity(session, data.enable_affinity ?? null);
  void countDiaryDots(session);
}

/** The page before the oldest message. The list keeps what is on screen in its place. */
export async function loadOlder(session: ChatSession) {
  if (session.isLoadingOlder) return;
  session.isLoadingOlder = true;
  const { isOpen } = session.bind();
  const before = store.getState().chat.chatLists[0]?.msg_id ?? null;
  const { code, data } = await getContextApi({
    ...session.here(),
    ...emptyMessage,
    limit: PAGE_SIZE,
    before_msg_id: before,
  });
  session.isLoadingOlder = false;
  if (code !== 0 || !data || !isOpen()) return;

  const older = formChatLists(data.chat_history) ?? [];
  session.list.holdPlace();
  if (older.length < PAGE_SIZE) session.setPage({ historyComplete: true });
  if (data.request_msg_id === before && older.length) changeMessages((messages) => [...older, ...messages]);
}

/** Another conversation with the same character, or the same one from its beginning. */
export async function beginAnew(session: ChatSession, how: 'new' | 'reset') {
  const { isOpen } = session.bind({ anew: true });
  store.dispatch(updateMsgSendingLocked(false));
  store.dispatch(updateShowMorePopup(false));
  if (how === 'reset') {
    store.dispatch(updateShowResetPopup(false));
    store.dispatch(updateShowDeletePopup(false));
  }
  store.dispatch(updateLoading(true));

  const here = session.here();
  const { code, data } = await (how === 'new'
    ? newChatApi({ userId: here.userId, roleId: here.roleId })
    : resetConvApi({ ...here, ...emptyMessage }));
  if (!isOpen()) return;
  if (code === 0 && data) showConversation(session, data);
  else if (code === CODES.un_dialog) refusePrivate();
  store.dispatch(updateLoading(false));
}

export async function updatePersona(session: ChatSession) {
  const { isOpen } = session.bind();
  const { code, data } = await newestPage(session);
  if (code === 0 && isOpen()) store.dispatch(updateCurrentPersona(data?.persona_info ?? null));
}
