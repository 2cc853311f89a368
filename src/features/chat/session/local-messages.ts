import type { ChatMessage } from '@/core/chat-lists';
import { transformHtml } from '@/core/text/display-html';

import type { Photo } from './page-state';

let last = 0;

/** The clock in 13 digits, which marks a message that only this device knows. It always rises: ids are keys. */
export const nextLocalId = () => String((last = Math.max(Date.now(), last + 1)));

export const isLocalId = (msgId: string) => msgId.length === 13;

export function ownMessage(text: string, photo: Photo | null): ChatMessage {
  return {
    msg_id: nextLocalId(),
    role: 'user',
    content: text,
    page: 0,
    content_list: [{ content: text, displayContent: transformHtml(text) }],
    ...(photo
      ? {
          type: 'image',
          image_url: photo.image.uri,
          image_width: photo.image.width,
          image_height: photo.image.height,
          __storedPath: photo.storedPath,
        }
      : { type: 'text' }),
  };
}

/** Stands for a reply that is being written. */
export const typingMessage = (): ChatMessage => ({
  msg_id: nextLocalId(),
  role: 'char',
  content: '',
  page: 0,
  content_list: [],
  __isLoading: true,
});

/** The variant that the user sees, as the service wants to know it with the next message. */
export function chosenVariant(reply: ChatMessage | undefined) {
  if (!reply) return { updateIdx: 0 };
  const variants = reply.content_list?.length ?? 0;
  return {
    updateMsgId: reply.msg_id,
    updateIdx: variants > 1 ? Math.min(reply.page ?? 0, variants - 1) : 0,
  };
}
