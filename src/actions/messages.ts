import type { ChatMessage } from '@/core/chat-lists';
import { updateChatLists } from '@/state/chat';
import { store } from '@/state/store';

/**
 * Changes the open conversation as it stands NOW. A list that was read before a call lacks what arrived meanwhile:
 * an older page, a translation, a voice clip that was paid for.
 */
export function changeMessages(change: (messages: ChatMessage[]) => ChatMessage[]) {
  const before = store.getState().chat.chatLists;
  const after = change(before);
  if (after !== before) store.dispatch(updateChatLists(after));
}

/** Only this message becomes a new record, so only its bubble is drawn again. */
export const patchMessage = (msgId: string, change: (message: ChatMessage) => Partial<ChatMessage>) =>
  changeMessages((messages) =>
    messages.map((message) => (message.msg_id === msgId ? { ...message, ...change(message) } : message)),
  );

export const removeMessage = (msgId: string) =>
  changeMessages((messages) => messages.filter(({ msg_id }) => msg_id !== msgId));
