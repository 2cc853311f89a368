/*
 * Vietnamese heading of the message assistant and its text for no comments.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Trợ lý tin nhắn' },
  empty: { label: 'Chưa có bình luận nào' },
} satisfies Namespace<'assistant'>;
