/*
 * Carries one message from the input bar, or from a failed earlier try, to the service and brings
 * the reply into the list. `sendMessage` checks that sending is possible, shows the message with a
 * typing placeholder, and takes the lock that keeps a second send out. `deliver` then gets the
 * reply or recovers a lost one, and the result goes to `answered` or `unanswered`. The `Sent`
 * record made at the start travels through all of them; its binding tells, after the waiting,
 * whether the user is still signed in and the same conversation is still open.
 */
import { Keyboard } from 'react-native';

import { changeMessages, patchMessage, removeMessage } from '@/actions/messages';
import { setHearts } from '@/actions/user';
import { askApi } from '@/core/api/chat';
import type { AskReply } from '@/core/api/chat-records';
import { formChatLists, type ChatMessage } from '@/core/chat-lists';
import { CODES } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { CHAT_PREFIX } from '@/core/storage-keys';
import { removeHTMLTags } from '@/core/text/display-html';
import { sayError } from '@/core/toast';
import { storage } from '@/platform/storage';
import { updateMsgSendingLocked, updateTotalScore } from '@/state/chat';
import { store } from '@/state/store';

import { afterReply } from './after-reply';
import { guarded } from './guarded';
import { chosenVariant, ownMessage, typingMessage } from './local-messages';
import { lookForLost, storedAnswer } from './lost-reply';
import { showSubscriptionPopup } from './offers';
import { CHAT_FILTTER_CONFIG, outcomeOf, showMsgLimitOrToast } from './outcome';
import { isBusy, isRefused } from './refusals';
import type { Binding, StepSession } from './step-session';

/** Sends the text of the input bar, or a failed message again. Nothing here repeats by itself: a reply is paid for. */
export async function sendMessage(session: StepSession, failed?: ChatMessage): Promise<void> {
  if (isRefused(session, () => sendMessage(session, failed))) return;
  const isOffered = showSubscriptionPopup();
  if (isOffered) Keyboard.dismiss();
  const { inputText, photo } = session.page;
  // Nothing has been cleared yet, so a press that comes while busy, or before the photo has its
  // stored path, loses neither text nor photo. From here to the lock in `showSent` nothing is
  // awaited, so two presses cannot both get through.
  if (isBusy() || (!failed && photo && !photo.storedPath)) return;

  const text = failed ? (failed.content_list?.[failed.page ?? 0]?.content ?? '') : inputText.trim();
  // The photo goes only along with text. Input of two spaces trims to nothing: the bar is emptied,
  // the photo stays, and the next line ends the send.
  if (!failed) session.setPage({ inputText: '', ...(text && { photo: null }) });
  if (!text) return;

  const sent: Sent = {
    message: failed ?? ownMessage(removeHTMLTags(text), photo),
    typing: typingMessage(),
    text,
    isOffered,
    binding: session.bind(),
  };
  // Taken before `showSent` changes the list, so it describes the character's last message as the
  // user saw it when sending.
  const chosen = chosenVariant(store.getState().chat.chatLists.findLast(({ role }) => role === 'char'));
  showSent(session, sent, Boolean(failed));

  const { reply, isRecovered } = await deliver(session, sent, chosen, Boolean(failed));
  if (reply.code === 0) answered(session, sent, reply.data, isRecovered);
  else unanswered(session, sent, reply);
}

interface Sent {
  message: ChatMessage;
  /** Stands in for the reply. */
  typing: ChatMessage;
  text: string;
  /**
   * Whether the subscription popup came up for this send; such a send is passed on to `afterReply`
   * as not counting.
   */
  isOffered: boolean;
  binding: Binding;
}

type Chosen = ReturnType<typeof chosenVariant>;

function showSent(session: StepSession, { message, typing }: Sent, isRetry: boolean) {
  session.list.holdEnd();
  store.dispatch(updateMsgSendingLocked(true));
  if (isRetry) patchMessage(message.msg_id, () => ({ __error: false }));
  // A retried message is already in the list and keeps its place for now, so just the typing
  // placeholder is added.
  changeMessages((list) => [...list, ...(isRetry ? [] : [message]), typing]);
  Keyboard.dismiss();
}

/** Gets the message answered and pays once: an answer that was lost, now or at an earlier try, is fetched. */
async function deliver(session: StepSession, sent: Sent, chosen: Chosen, isRetry: boolean) {
  const { binding, message } = sent;
  // The list as it stands before the request, with the message already in it; `storedAnswer` gets
  // it to compare with the stored history.
  const shown = store.getState().chat.chatLists;
  const recover = async () => {
    // There are three results: an unknown state gives `NO_REPLY`, a found answer gives a reply
    // with code 0, and a known absence gives a falsy value that lets the caller go on.
    const lost = await lookForLost(session, binding, (history) => storedAnswer(history, shown, message));
    // Nobody can tell whether it was paid, so it does not go out again yet.
    if (!lost.isKnown) return { reply: NO_REPLY, isRecovered: false };
    const data: AskReply = { chat_history: lost.found, total_score: lost.total_score };
    return lost.found && { reply: { code: 0, msg: '', data }, isRecovered: true };
  };
  // A retry looks for the answer to the earlier try first. The unknown state is truthy as well, so
  // it ends here without a new paid request.
  const earlier = isRetry && (await recover());
  if (earlier) return earlier;
  const reply = await ask(sent, chosen);
  // A recovered answer is built without `kivo_num` and does not pass through here; only a direct
  // reply updates the hearts.
  if (reply.code === 0) setHearts(binding.userId, reply.data?.kivo_num ?? 0);
  // If the lookup shows for certain that nothing was stored, the original `no_reply` is handed on
  // and the message ends up as failed.
  return (reply.code === CODES.no_reply && (await recover())) || { reply, isRecovered: false };
}

/**
 * The image fields are added only when the message has a stored path; otherwise the spread adds
 * nothing and the request is plain text.
 */
const ask = ({ binding: { userId, roleId, convId }, text, message }: Sent, chosen: Chosen) =>
  askApi({
    ...{ userId, roleId, convId, finalInput: text, ...chosen },
    ...(message.__storedPath && {
      imageUrl: message.__storedPath,
      type: 'image',
      imageWidth: message.image_width,
      imageHeight: message.image_height,
    }),
  });

/** The draft belongs to its conversation, wherever the user is by now; messages go to the open one only. */
function answered(session: StepSession, sent: Sent, data: AskReply | null, inPlace: boolean) {
  const { binding } = sent;
  if (!binding.isSignedIn()) return;
  // Comes before the check for an open page, since the draft of an answered message is obsolete
  // even when the user has moved on.
  storage.remove(CHAT_PREFIX + binding.convId);
  const isOpen = binding.isOpen();
  if (isOpen) {
    store.dispatch(updateMsgSendingLocked(false));
    session.list.showReply();
    // An empty or missing history, or a failure while showing it, leads to a reload, so a reply
    // that was paid for still reaches the list.
    const isShown = data?.chat_history?.length && guarded(() => showAnswer(sent, data, inPlace));
    if (!isShown) void reload(session, sent);
  } else void session.reloadIfOpen(binding.convId);
  afterReply(data, binding, { counts: !sent.isOffered, isOpen });
}

function unanswered(session: StepSession, sent: Sent, reply: ApiResponse) {
  const { binding } = sent;
  if (!binding.isSignedIn()) return;
  const outcome = outcomeOf('send', reply.code);
  // The text is kept under the conversation's own key, and this happens before the check for an
  // open page, so leaving the chat does not lose it.
  if (outcome === 'failed') storage.set(CHAT_PREFIX + binding.convId, sent.text);
  if (!binding.isOpen()) return void session.reloadIfOpen(binding.convId);

  const markFailed = () => patchMessage(sent.message.msg_id, () => ({ __error: true }));
  // A reload that gets through takes the message away.
  if (outcome === 'reload') return void reload(session, sent).then(markFailed);
  store.dispatch(updateMsgSendingLocked(false));
  removeMessage(sent.typing.msg_id);
  markFailed();
  if (outcome === 'refused') sayError(CHAT_FILTTER_CONFIG.text);
  else showMsgLimitOrToast(reply);
}

function reload(session: StepSession, { typing }: Sent) {
  // The placeholder exists only on the device, so it is taken out before the stored messages are
  // fetched.
  removeMessage(typing.msg_id);
  return session.fetchData(true);
}

/** The service's copies take over: at the end, or where the message stands when they are of an earlier try. */
function showAnswer({ message, typing }: Sent, data: AskReply, inPlace: boolean) {
  const copies = (formChatLists(data.chat_history, false, true) ?? []).map((copy) =>
    // The user's own picture goes on showing from the device.
    copy.role === 'user' && message.image_url ? { ...copy, local_image_url: message.image_url } : copy,
  );
  const isSent = ({ msg_id }: ChatMessage) => msg_id === message.msg_id;
  changeMessages((list) => {
    const rest = list.filter(({ msg_id }) => msg_id !== typing.msg_id);
    // Take a list A, M, B, where M is the message sent and M', R' are its copy and reply. In place
    // gives A, M', R', B, which suits an answer found from an earlier try. Otherwise M leaves its
    // old position and the result is A, B, M', R', because a retry that was really sent again is
    // now the newest exchange.
    return inPlace
      ? rest.flatMap((one) => (isSent(one) ? copies : one))
      : [...rest.filter((one) => !isSent(one)), ...copies];
  });
  store.dispatch(updateTotalScore(data.total_score ?? 0));
}
