import { useEffect, useState } from 'react';

import { patchMessage } from '@/actions/messages';
import type { VoiceReply } from '@/core/api/chat-records';
import { appEvents } from '@/core/app-events';
import type { ChatMessage } from '@/core/chat-lists';
import { withVariant } from '@/features/chat/bubbles/shown-variant';

const patched =
  (msgId: string, change: (message: ChatMessage) => Partial<ChatMessage>) => (now: ChatMessage[]) =>
    now.map((message) => (message.msg_id === msgId ? { ...message, ...change(message) } : message));

/** The messages of a screen that lies over their chat. They take new clips and rewritten thoughts as the chat does. */
export function useMessages() {
  const [messages, setMessages] = useState<ChatMessage[]>([]);

  useEffect(
    () =>
      appEvents.on('inner-thoughts-refresh', (edit) => {
        if (!edit) return;
        setMessages(
          patched(edit.editMsgId, (message) => ({
            content_list: withVariant(message, edit.editIdx, { inner_thought: edit.userInput }),
          })),
        );
      }),
    [],
  );

  /** The chat gets the clip too, or it would have it made, and paid, once more. */
  const handleAudioLoaded = ({ voice_url, voice_duration }: VoiceReply, { msg_id }: ChatMessage) => {
    const clip = () => ({ voice_url, voice_duration });
    setMessages(patched(msg_id, clip));
    patchMessage(msg_id, clip);
  };

  return { messages, setMessages, handleAudioLoaded };
}
