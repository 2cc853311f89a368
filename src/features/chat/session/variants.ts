import { changeMessages, patchMessage } from '@/actions/messages';
import { refreshAppUser, setHearts } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { continueResponseApi, regenerateApi } from '@/core/api/chat';
import { formChatLists, type ChatMessage } from '@/core/chat-lists';
import type { ApiResponse } from '@/core/endpoint';
import { CONTINUE_CLICK, INNERTHOUGHT_SHOW, REGENERATE_CLICK } from '@/core/event-names';
import { updateMsgSendingLocked } from '@/state/chat';
import { store } from '@/state/store';

import { aboutCharacter } from './after-reply';
import type { Binding, ChatSession } from './chat-session';
import { newestPage } from './history';
import { chosenVariant, typingMessage } from './local-messages';
import { showAppScore, showSubscriptionPopup } from './offers';
import { outcomeOf, showMsgLimitOrToast } from './outcome';
import { isBusy, isRefused } from './refusals';

/** One more way of saying the last reply. The typing dots take its place meanwhile. */
export async function regenerateReply(session: ChatSession) {
  const old = store.getState().chat.chatLists.at(-1);
  if (isRefused(session) || isBusy() || old?.role !== 'char') return;
  void triggerEvent(REGENERATE_CLICK, aboutCharacter());
  patchMessage(old.msg_id, () => ({ __isLoading: true }));
  const variants = old.content_list?.length ?? 0;

  await extend(session, {
    asked: 'regenerate',
    call: (here) => regenerateApi(here),
    newReply: (data) => (data?.content_list?.length ? data : undefined),
    lostReply: (history) =>
      history.find(({ msg_id, content_list }) => msg_id === old.msg_id && content_list!.length > variants),
    show: (reply) => patchMessage(old.msg_id, () => ({ ...reply, page: reply.content_list!.length - 1 })),
    undo: () => patchMessage(old.msg_id, () => ({ __isLoading: false })),
  });
}

/** Lets the character go on after this reply, in a message of its own. */
export async function continueReply(session: ChatSession, after: ChatMessage) {
  if (isRefused(session) || isBusy()) return;
  void triggerEvent(CONTINUE_CLICK, aboutCharacter());
  const typing = typingMessage();
  const known = new Set(store.getState().chat.chatLists.map(({ msg_id }) => msg_id));
  changeMessages((list) => [...list, typing]);
  showSubscriptionPopup();

  const isAnswered = await extend(session, {
    asked: 'continue',
    call: (here) => continueResponseApi({ ...here, ...chosenVariant(after) }),
    newReply: (data) => data?.chat_history?.[0],
    lostReply: (history) => history.findLast(({ msg_id, role }) => role === 'char' && !known.has(msg_id)),
    show: (reply) =>
      changeMessages((list) =>
        list.map((one) => (one.msg_id === typing.msg_id ? { ...reply, page: 0 } : one)),
      ),
    undo: () => changeMessages((list) => list.filter(({ msg_id }) => msg_id !== typing.msg_id)),
  });
  if (isAnswered) showAppScore();
}

interface Extension<Data> {
  asked: 'regenerate' | 'continue';
  call: (here: Pick<Binding, 'userId' | 'roleId' | 'convId'>) => Promise<ApiResponse<Data | null>>;
  newReply: (data: Data | null) => ChatMessage | undefined;
  /** Finds in the stored history what a lost answer would have brought. */
  lostReply: (history: ChatMessage[]) => ChatMessage | undefined;
  show: (reply: ChatMessage) => void;
  undo: () => void;
}

/** Both change the end of the conversation, cost hearts and fail in the same ways. Tells whether a reply came. */
async function extend<Data extends { kivo_num?: number }>(
  session: ChatSession,
  { asked, call, newReply, lostReply, show, undo }: Extension<Data>,
): Promise<boolean> {
  const { isOpen, isSignedIn, ...here } = session.bind();
  store.dispatch(updateMsgSendingLocked(true));
  session.list.holdEnd();

  const reply = await call(here);
  let message = reply.code === 0 ? newReply(reply.data) : undefined;
  if (reply.code === 0) setHearts(here.userId, reply.data?.kivo_num ?? 0);
  if (reply.code === -1 && isOpen()) {
    message = lostReply((await newestPage(session)).data?.chat_history ?? []);
    if (message) void refreshAppUser();
  }
  if (!isOpen()) {
    if (isSignedIn()) session.showLate(here.convId);
    return false;
  }

  store.dispatch(updateMsgSendingLocked(false));
  if (message) {
    show({ ...formChatLists([message])![0]!, role: 'char', __isLoading: false });
    const thought = message.content_list?.at(-1);
    if (thought?.inner_thought) void triggerEvent(INNERTHOUGHT_SHOW, { messageid: thought.msg_id });
  } else {
    undo();
    if (outcomeOf(asked, reply.code) === 'reload') void session.fetchData(true);
    else if (reply.code !== 0) showMsgLimitOrToast(reply);
  }
  session.scrollToEnd();
  return Boolean(message);
}
