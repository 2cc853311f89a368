/*
 * Carries out what the chat's settings rows ask for: each action logs an event, then opens a popup
 * or page or calls the service. Actions that wait for an answer take their ids beforehand and
 * check afterwards that the same chat or character is still open. This keeps a late answer from
 * changing the state of another one.
 */
import { getTalkLists, mayAddChat } from '@/actions/conversations';
import { toggleOnServer } from '@/actions/optimistic';
import { triggerEvent } from '@/core/analytics';
import { setEnableVoiceApi, setPinChatApi } from '@/core/api/chat';
import {
  CHAT_RESET,
  CHAT_STARTNEW,
  CONVERSATION_PIN,
  CONVERSATION_UNPIN,
  FAQ_CLICK,
  TEXTSIZE_CLICK,
  VOICE_MODE_CHANGE,
} from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { sayFailed } from '@/core/toast';
import {
  updateEnableVoice,
  updatePinChat,
  updateShowResetPopup,
  updateShowTextSizePopup,
} from '@/state/chat';
import { updateTextSizeRedDot } from '@/state/red-dot';
import { store } from '@/state/store';

import { aboutCharacter } from '../session/after-reply';
import type { ChatSession } from '../session/chat-session';

export async function changeVoiceMode(session: ChatSession, isOn: boolean) {
  // Bound before the request, so that `isOpen` still refers to this conversation after the wait.
  // An answer that comes too late then leaves the voice flag alone.
  const { userId, isOpen } = session.bind();
  session.setPage({ working: true });
  void triggerEvent(VOICE_MODE_CHANGE, { enable_voice: isOn ? 'on' : 'off' });
  const { code } = await setEnableVoiceApi({ enable_voice: isOn, userId });
  session.setPage({ working: false });
  if (code !== 0) sayFailed();
  else if (isOpen()) store.dispatch(updateEnableVoice(isOn));
}

export function openTextSizePopup() {
  void triggerEvent(TEXTSIZE_CLICK);
  store.dispatch(updateShowTextSizePopup(true));
  void store.dispatch(updateTextSizeRedDot(true));
}

export async function startNewChat(session: ChatSession) {
  const { roleId, isOpen } = session.bind();
  void triggerEvent(CHAT_STARTNEW, aboutCharacter());
  // The order matters: the open check comes after the wait for `mayAddChat`, since the user may
  // have left the conversation meanwhile.
  if ((await mayAddChat(roleId)) && isOpen()) await session.newConv();
}

export function openResetPopup() {
  void triggerEvent(CHAT_RESET, aboutCharacter());
  store.dispatch(updateShowResetPopup(true));
}

export async function onPinChat(session: ChatSession) {
  const { userId, roleId } = session.chatIds();
  // The wanted state is the opposite of the stored one, read once here so that the event and the
  // request agree.
  const isOn = !store.getState().chat.pinChat;
  void triggerEvent(isOn ? CONVERSATION_PIN : CONVERSATION_UNPIN, { ...aboutCharacter(), source: 'chat' });
  await toggleOnServer(`pin:${roleId}`, {
    isOn,
    // The store keeps one pin flag, that of the character now open, so a result for any other
    // character must not be written to it.
    show(isPinned) {
      if (store.getState().role.roleInfo?.id === roleId) store.dispatch(updatePinChat(isPinned));
    },
    call: (isPinned) => setPinChatApi({ roleId, userId, status: isPinned ? 'pin' : 'unpin' }),
  });
  // Comes after the awaited toggle, so that the reloaded lists can already reflect the new pin.
  await getTalkLists();
}

export function toFeedback() {
  void triggerEvent(FAQ_CLICK, { source: 'chat setting' });
  openPage('/faq-lists');
}
