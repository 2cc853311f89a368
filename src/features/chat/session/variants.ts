/*
 * Asks the character for more without a new user message: another variant of the last reply, or a
 * further message after it. `regenerateReply` and `continueReply` do their own checks and put up
 * their own sign of loading, then hand `extend` the parts in which they differ as callbacks.
 * `extend` holds the shared course: lock, call, search for a lost answer, show or undo. A press
 * first waits for earlier paid calls to be settled, so the same wish is not paid for twice.
 */
import { getTalkLists } from '@/actions/conversations';
import { changeMessages, patchMessage, removeMessage } from '@/actions/messages';
import { clearUp } from '@/actions/paid-call';
import { setHearts } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { continueResponseApi, regenerateApi } from '@/core/api/chat';
import { formChatLists, type ChatMessage } from '@/core/chat-lists';
import { CODES } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { CONTINUE_CLICK, INNERTHOUGHT_SHOW, REGENERATE_CLICK } from '@/core/event-names';
import { updateMsgSendingLocked } from '@/state/chat';
import { store } from '@/state/store';

import { aboutCharacter } from './after-reply';
import { guarded } from './guarded';
import { chosenVariant, typingMessage } from './local-messages';
import { lookForLost, storedContinuation } from './lost-reply';
import { showAppScore, showSubscriptionPopup } from './offers';
import { outcomeOf, showMsgLimitOrToast } from './outcome';
import { isBusy, isRefused } from './refusals';
import type { Binding, ChatIds, StepSession } from './step-session';

const variantsOf = ({ content_list }: ChatMessage) => content_list?.length ?? 0;

/** What an earlier press asked for may come only now: then this one has got it, and pays for nothing more. */
async function hasComeMeanwhile() {
  const end = () => {
    const last = store.getState().chat.chatLists.at(-1);
    // The id together with the number of variants notices both kinds of change: "7 2" becomes "7
    // 3" after a regeneration, and a continuation brings another id.
    return last && `${last.msg_id} ${variantsOf(last)}`;
  };
  const before = end();
  // If the earlier calls cannot be settled, the user is told and the result is true, which stops
  // the press just as an arrived answer does.
  if (await clearUp()) return end() !== before;
  showMsgLimitOrToast(NO_REPLY);
  return true;
}

const replace = (old: ChatMessage, reply: ChatMessage) =>
  changeMessages((list) => list.map((one) => (one.msg_id === old.msg_id ? reply : one)));

/** One more way of saying the last reply. The typing dots take its place meanwhile. */
export async function regenerateReply(session: StepSession): Promise<void> {
  // `isBusy` has to come last: the wait before it gives other actions time to start. Between it
  // and the lock in `extend` nothing is awaited, so a second press cannot slip in.
  if (isRefused(session, () => regenerateReply(session)) || (await hasComeMeanwhile()) || isBusy()) return;
  const old = store.getState().chat.chatLists.at(-1);
  // Only a reply of the character at the very end can be said anew; after a user message or in an
  // empty list the press does nothing.
  if (old?.role !== 'char') return;
  void triggerEvent(REGENERATE_CLICK, aboutCharacter());
  patchMessage(old.msg_id, () => ({ __isLoading: true }));

  await extend(session, {
    asked: 'regenerate',
    call: regenerateApi,
    newReply: (data) => (data?.content_list?.length ? data : undefined),
    // The same message must hold more variants than before. With 2 known, a stored copy with 2
    // means the request left nothing behind, while 3 means the new one is there.
    lostReply: (history) =>
      history.find((one) => one.msg_id === old.msg_id && variantsOf(one) > variantsOf(old)),
    // Turns to the newest variant: with 3 of them, `page` becomes 2.
    show: (reply) => replace(old, { ...reply, page: variantsOf(reply) - 1 }),
    undo: () => patchMessage(old.msg_id, () => ({ __isLoading: false })),
  });
}

/** Lets the character go on after this reply, in a message of its own. */
export async function continueReply(session: StepSession, after: ChatMessage): Promise<void> {
  if (isRefused(session, () => continueReply(session, after)) || (await hasComeMeanwhile()) || isBusy())
    return;
  void triggerEvent(CONTINUE_CLICK, aboutCharacter());
  const typing = typingMessage();
  // Taken before the typing message is added, so the comparison with the stored history sees real
  // messages only.
  const shown = store.getState().chat.chatLists;
  changeMessages((list) => [...list, typing]);
  showSubscriptionPopup();

  await extend(session, {
    asked: 'continue',
    // Tells the service which variant of the reply is to be continued, as the user may have turned
    // to another than the newest.
    call: (here) => continueResponseApi({ ...here, ...chosenVariant(after) }),
    newReply: (data) => data?.chat_history?.[0],
    lostReply: (history) => storedContinuation(history, shown),
    show: (reply) => replace(typing, { ...reply, page: 0 }),
    undo: () => removeMessage(typing.msg_id),
  });
}

type Asked = 'regenerate' | 'continue';

/**
 * What differs between the two requests. `extend` calls either `show` or `undo` on an open page;
 * `undo` also follows a `show` that failed, so it must cope with a half-done change.
 */
interface Extension<Data> {
  asked: Asked;
  call: (ids: ChatIds) => Promise<ApiResponse<Data | null>>;
  newReply: (data: Data | null) => ChatMessage | undefined;
  /** Finds in the stored history what a lost answer would have brought. */
  lostReply: (history: ChatMessage[]) => ChatMessage | undefined;
  show: (reply: ChatMessage) => void;
  undo: () => void;
}

/** Both change the end of the conversation, cost hearts and fail in the same ways. */
async function extend<Data extends { kivo_num?: number }>(
  session: StepSession,
  { asked, call, newReply, lostReply, show, undo }: Extension<Data>,
) {
  const binding = session.bind();
  const { userId, roleId, convId } = binding;
  store.dispatch(updateMsgSendingLocked(true));
  session.list.holdEnd();

  const reply = await call({ userId, roleId, convId });
  // A successful code without usable content leaves this undefined, and the page is then reloaded
  // further down.
  let message = reply.code === 0 ? newReply(reply.data) : undefined;
  if (message) setHearts(userId, reply.data?.kivo_num ?? 0);
  // The request may have been carried out although its answer never came, so the stored history is
  // searched before this counts as a failure.
  if (reply.code === CODES.no_reply) message = (await lookForLost(session, binding, lostReply)).found;
  if (!binding.isSignedIn()) return;
  if (message) afterExtension(message, asked, binding);
  // The placeholder is not undone here, because the list on display may belong to another
  // conversation; the request's own one is reloaded if it is open again.
  if (!binding.isOpen()) return void session.reloadIfOpen(convId);

  store.dispatch(updateMsgSendingLocked(false));
  if (message && guarded(() => show({ ...formChatLists([message])![0]!, role: 'char' }))) return;
  undo();
  // Code 0 gets here when the reply was empty or could not be shown. The service may hold it all
  // the same, so the history is fetched instead of an error shown.
  if (reply.code === 0 || outcomeOf(asked, reply.code) === 'reload') void session.fetchData(true);
  else showMsgLimitOrToast(reply);
}

/** Also when the chat was left meanwhile. */
function afterExtension(message: ChatMessage, asked: Asked, { isOpen }: Binding) {
  void getTalkLists();
  guarded(() => {
    const thought = message.content_list?.at(-1);
    if (thought?.inner_thought) void triggerEvent(INNERTHOUGHT_SHOW, { messageid: thought.msg_id });
    if (asked === 'continue') showAppScore(isOpen());
  });
}
