/*
 * Fills the chat page from the service: a whole conversation, an older page of it, a new or reset
 * one, or its persona alone. The loads take a binding from the session before they ask and look at
 * isOpen after the await, so a reply that comes too late leaves the shown messages alone. A load
 * and a fresh start meet in showConversation, which brings the session, the list and the store to
 * the same conversation. Messages live in the store, the conversation's id and load state in the
 * session.
 */
import { markRead, reloadConversations } from '@/actions/conversations';
import { getContextApi, newChatApi, resetConvApi } from '@/core/api/chat';
import type { ContextReply, ConversationReply } from '@/core/api/chat-records';
import { formChatLists, withOlder } from '@/core/chat-lists';
import { CODES, ROLE_STATUS } from '@/core/codes';
import { CHAT_PREFIX } from '@/core/storage-keys';
import { removeHTMLTags } from '@/core/text/display-html';
import { sayFailed, showToast } from '@/core/toast';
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
import { countDiaryDots, readEntryDots } from './entry-dots';
import { guarded } from './guarded';
import type { Binding, StepSession } from './step-session';

const PAGE_SIZE = 20;

const emptyMessage = { finalInput: '', updateMsgId: '', updateIdx: 0 } as const;

/** One page of a conversation: the newest, or the one before a message. */
export const readHistory = ({ userId, roleId, convId }: Binding, older?: { before_msg_id: string | null }) =>
  getContextApi({ userId, roleId, convId, ...emptyMessage, limit: PAGE_SIZE, ...older });

/** Without `silent` the loading layer covers the page meanwhile. */
export async function loadConversation(session: StepSession, silent: boolean) {
  const binding = session.bind({ anew: true });
  if (binding.convId !== session.convId) {
    // Should the load fail, the messages of the last conversation must not pass for this one's.
    session.convId = binding.convId;
    session.setPage({ isLoaded: false });
    store.dispatch(updateChatLists([]));
  }
  if (!silent) store.dispatch(updateLoading(true));
  readEntryDots(session);
  // Must come before the request: the lock is open from here on, so finding it closed after the
  // await means that a send began in between. Unlocking later would hide that send, and the list
  // without its message would replace the one on screen.
  store.dispatch(updateMsgSendingLocked(false));

  const { code, data } = await readHistory(binding);
  if (!binding.isOpen()) return;
  // Something was sent meanwhile, and this page does not hold it yet.
  if (store.getState().chat.msgSendingLocked) return void session.reloadIfOpen(binding.convId);
  // A record that makes showContext throw is logged and ends there, so the lines below still run
  // and take the loading layer away.
  if (code === 0 && data) guarded(() => showContext(session, data, silent));
  if (code === CODES.un_dialog) {
    refusePrivate();
    store.dispatch(updateRoleInfo({ role_status: ROLE_STATUS.deleted }));
  }
  // Only a page that shows nothing counts as failed. When a reload fails over messages that are
  // already there, they stay and no retry is offered; a refused conversation has its toast
  // instead.
  session.setPage({ loadFailed: !session.page.isLoaded && code !== CODES.un_dialog });
  store.dispatch(updateLoading(false));
}

const refusePrivate = () => showToast({ type: 'chatToast', text1: localize('chat.privateChatToast') });

function showContext(session: StepSession, data: ContextReply, silent: boolean) {
  showConversation(session, data);
  store.dispatch(updatePinChat(data.pin_chat ?? false));
  store.dispatch(updateEnableVoice(data.enable_voice ?? false));
  store.dispatch(updateShowVoiceEntry(data.voice_id ?? null));
  markRead(data.conv_id);
  const draft = storage.get(CHAT_PREFIX + data.conv_id);
  const said = data.chat_history?.findLast(({ role }) => role === 'user')?.content;
  // It got through, and only the reply was lost. Sent again, it would be paid twice.
  if (draft && said && removeHTMLTags(said) === removeHTMLTags(draft))
    return storage.remove(CHAT_PREFIX + data.conv_id);
  // Nobody asked for a silent load: what is being typed stays.
  if (!draft || (silent && session.page.inputText)) return;
  session.setPage({ inputText: draft });
  setTimeout(() => session.focusInput(), 16.7);
}

function showConversation(session: StepSession, data: ConversationReply) {
  const history = formChatLists(data.chat_history) ?? [];
  session.convId = data.conv_id;
  // Fewer than 20 rows mean that the oldest one is among them: 7 rows are complete. Exactly 20
  // leave it open, and an older page with 0 rows settles it later.
  session.setPage({ isLoaded: true, loadFailed: false, historyComplete: history.length < PAGE_SIZE });
  if (history.length) session.setPage({ firstLoadDone: true });
  // Before the dispatch, because the list looks at this when the new rows are drawn. A list that
  // the user had scrolled up would otherwise not go to the end of the new conversation.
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
export async function loadOlder(session: StepSession) {
  const { chatLists, loading } = store.getState().chat;
  // Scrolling near the top reports again and again; the flag lets one request through at a time.
  // Without a loaded conversation there is no oldest message to ask from.
  if (session.isLoadingOlder || loading || !session.page.isLoaded) return;
  session.isLoadingOlder = true;
  const binding = session.bind();
  const before = chatLists[0]?.msg_id ?? null;
  const { code, data } = await readHistory(binding, { before_msg_id: before });
  session.isLoadingOlder = false;
  if (code !== 0 || !data || !binding.isOpen()) return;

  const page = formChatLists(data.chat_history) ?? [];
  // Read again after the await, since messages may have been added meanwhile. The page goes on top
  // of this list, and only if the reply names the message that was asked for.
  const shown = store.getState().chat.chatLists;
  const all = data.request_msg_id === before ? withOlder(shown, page) : shown;
  const historyComplete = session.page.historyComplete || page.length < PAGE_SIZE;
  if (all === shown && historyComplete === session.page.historyComplete) return;
  // Notes the place while the old rows still stand, so it has to precede the dispatch that adds
  // the new ones. The return above keeps it from waiting for rows that do not come.
  session.list.holdPlace();
  session.setPage({ historyComplete });
  store.dispatch(updateChatLists(all));
}

/** Another conversation with the same character, or the same one from its beginning. */
export async function beginAnew(session: StepSession, how: 'new' | 'reset') {
  const { isOpen } = session.bind({ anew: true });
  store.dispatch(updateMsgSendingLocked(false));
  store.dispatch(updateShowMorePopup(false));
  if (how === 'reset') {
    store.dispatch(updateShowResetPopup(false));
    store.dispatch(updateShowDeletePopup(false));
  }
  store.dispatch(updateLoading(true));

  const ids = session.chatIds();
  // A new conversation is asked for without a convId; its id comes with the reply, and
  // showConversation takes it over. A reset names the conversation that it clears.
  const { code, data } = await (how === 'new'
    ? newChatApi({ userId: ids.userId, roleId: ids.roleId })
    : resetConvApi({ ...ids, ...emptyMessage }));
  // Ahead of the isOpen check: the conversation changed on the service even if the user has left
  // this page, so the list of conversations is reloaded either way.
  if (code === 0) void reloadConversations(ids.roleId);
  if (!isOpen()) return;
  if (code === 0 && data) guarded(() => showConversation(session, data));
  else if (code === CODES.un_dialog) refusePrivate();
  else sayFailed();
  store.dispatch(updateLoading(false));
}

/** Tells whether the service answered. */
export async function updatePersona(session: StepSession) {
  const binding = session.bind();
  const { code, data } = await readHistory(binding);
  // A success without a persona stores null. Together with the true returned below, that tells
  // askForPersona there is none and the form may open; false means only that nobody knows.
  if (code === 0 && binding.isOpen()) store.dispatch(updateCurrentPersona(data?.persona_info ?? null));
  return code === 0;
}
