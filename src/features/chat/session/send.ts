import { Keyboard } from 'react-native';

import { changeMessages, patchMessage } from '@/actions/messages';
import { setHearts } from '@/actions/user';
import { askApi } from '@/core/api/chat';
import type { AskReply } from '@/core/api/chat-records';
import { formChatLists, type ChatMessage } from '@/core/chat-lists';
import type { ApiResponse } from '@/core/endpoint';
import { CHAT_PREFIX } from '@/core/storage-keys';
import { removeHTMLTags } from '@/core/text/display-html';
import { storage } from '@/platform/storage';
import { updateMsgSendingLocked, updateTotalScore } from '@/state/chat';
import { store } from '@/state/store';

import { afterReply } from './after-reply';
import type { Binding, ChatSession } from './chat-session';
import { chosenVariant, ownMessage, typingMessage } from './local-messages';
import { findLostReply } from './lost-reply';
import { showSubscriptionPopup } from './offers';
import { outcomeOf, sayRefused, showMsgLimitOrToast } from './outcome';
import { isBusy, isRefused } from './refusals';

/** Sends the text of the input bar, or a failed message again. Nothing here repeats by itself: a reply is paid for. */
export async function sendMessage(session: ChatSession, failed?: ChatMessage) {
  if (isRefused(session)) return;
  const isOffered = showSubscriptionPopup();
  if (isOffered) Keyboard.dismiss();
  const { inputText, photo } = session.page;
  if (isBusy() || (!failed && photo && !photo.storedPath)) return;

  const text = failed ? (failed.content_list?.[failed.page ?? 0]?.content ?? '') : inputText.trim();
  if (!failed) session.setPage({ inputText: '', ...(text && { photo: null }) });
  if (!text) return;

  const sent: Sent = {
    message: failed ?? ownMessage(removeHTMLTags(text), photo),
    typing: typingMessage(),
    text,
    isOffered,
    binding: session.bind(),
  };
  const chosen = chosenVariant(store.getState().chat.chatLists.findLast(({ role }) => role === 'char'));
  showSent(session, sent, Boolean(failed));

  // An answer that got lost on the way may have been given, and paid, all the same.
  const found = failed && (await findLostReply(session, sent.message));
  if (found) return finish(session, sent, found, true);
  const reply = await ask(sent, chosen);
  const lost = reply.code === -1 ? await findLostReply(session, sent.message) : undefined;
  finish(session, sent, lost ?? reply, Boolean(lost));
}

interface Sent {
  message: ChatMessage;
  /** Stands in for the reply. */
  typing: ChatMessage;
  text: string;
  isOffered: boolean;
  binding: Binding;
}

function showSent(session: ChatSession, { message, typing }: Sent, isRetry: boolean) {
  session.list.holdEnd();
  store.dispatch(updateMsgSendingLocked(true));
  if (isRetry) patchMessage(message.msg_id, () => ({ __error: false }));
  changeMessages((list) => [...list, ...(isRetry ? [] : [message]), typing]);
  Keyboard.dismiss();
}

const ask = (
  { binding: { userId, roleId, convId }, text, message }: Sent,
  chosen: ReturnType<typeof chosenVariant>,
) =>
  askApi({
    ...{ userId, roleId, convId, finalInput: text, ...chosen },
    ...(message.__storedPath && {
      imageUrl: message.__storedPath,
      type: 'image',
      imageWidth: message.image_width,
      imageHeight: message.image_height,
    }),
  });

/** Hearts and draft belong to the user and the conversation, wherever they are by now; messages to the open one. */
function finish(session: ChatSession, sent: Sent, reply: ApiResponse<AskReply | null>, inPlace: boolean) {
  const { binding, message, typing } = sent;
  if (!binding.isSignedIn()) return;
  const outcome = reply.code === 0 ? 'answered' : outcomeOf('send', reply.code);
  const draft = CHAT_PREFIX + binding.convId;
  if (outcome === 'failed') storage.set(draft, sent.text);
  if (outcome === 'answered') {
    storage.remove(draft);
    setHearts(binding.userId, reply.data?.kivo_num ?? 0);
  }
  if (!binding.isOpen()) return session.showLate(binding.convId);

  store.dispatch(updateMsgSendingLocked(false));
  if (outcome === 'answered') {
    session.list.showReply();
    showAnswer(sent, reply.data, inPlace);
    afterReply(reply.data, binding, { counts: !sent.isOffered });
    return;
  }
  changeMessages((list) => list.filter(({ msg_id }) => msg_id !== typing.msg_id));
  if (outcome === 'reload') return void session.fetchData(true);
  patchMessage(message.msg_id, () => ({ __error: true }));
  if (outcome === 'refused') sayRefused();
  else showMsgLimitOrToast(reply);
}

/** The service's copies take over: at the end, or where the message stands when they are of an earlier try. */
function showAnswer({ message, typing }: Sent, data: AskReply | null, inPlace: boolean) {
  const copies = (formChatLists(data?.chat_history, false, true) ?? []).map((copy) =>
    // The user's own picture goes on showing from the device.
    copy.role === 'user' && message.image_url ? { ...copy, local_image_url: message.image_url } : copy,
  );
  const isSent = ({ msg_id }: ChatMessage) => msg_id === message.msg_id;
  changeMessages((list) => {
    const rest = list.filter(({ msg_id }) => msg_id !== typing.msg_id);
    return inPlace
      ? rest.flatMap((one) => (isSent(one) ? copies : one))
      : [...rest.filter((one) => !isSent(one)), ...copies];
  });
  store.dispatch(updateTotalScore(data?.total_score ?? 0));
}
