import { CHECK_STATUS, type ChatMessage, type ContentVariant } from '@/core/chat-lists';
import { transformHtml } from '@/core/text/display-html';

/** Its index in the list; the last one where the service names one that is not there. */
export const shownPage = ({ page, content_list }: ChatMessage) =>
  Math.max(0, Math.min(page ?? 0, (content_list?.length ?? 0) - 1));

/** The variant that the user sees. A message without variants is its own text. */
export function shownVariant(message: ChatMessage): ContentVariant {
  const { content = '', content_list } = message;
  return content_list?.[shownPage(message)] ?? { content, displayContent: transformHtml(content) };
}

/** Whether the moderation's notice stands in place of the text. A reply needs less for that than the user. */
export function isFiltered(message: ChatMessage): boolean {
  const status = shownVariant(message).check_status;
  return message.role === 'user' ? status === CHECK_STATUS.fail : !!status && status !== CHECK_STATUS.success;
}

export const isApproved = (message: ChatMessage) =>
  shownVariant(message).check_status === CHECK_STATUS.success;

/** The variants of a message with one of them changed. */
export function withVariant(message: ChatMessage, page: number, fields: Partial<ContentVariant>) {
  const variants = message.content_list?.length ? message.content_list : [shownVariant(message)];
  return variants.map((variant, index) => (index === page ? { ...variant, ...fields } : variant));
}
