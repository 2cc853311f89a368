/*
 * Vietnamese labels for rating a conversation and giving a reason.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Đánh giá cuộc trò chuyện' },
  reason: { label: 'Nhập lý do của bạn' },
  submitButton: { label: 'Gửi' },
} satisfies Namespace<'conversation'>;
