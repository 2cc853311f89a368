/*
 * Vietnamese text for the feedback survey: contact details, message, attachment, and whether the
 * user wants a reply.
 */
import type { Namespace } from '../texts';

/**
 * tabs holds the yes/no answers that fit the feedback question, and tab2s the kinds of feedback.
 * Emoji belong to the labels alone; the values stay bare, as in '🐛Lỗi' with 'bugs'.
 */
export default {
  pageTitle: { label: 'Khảo sát' },
  info: { label: 'Thông tin liên hệ của bạn' },
  submitButton: { label: 'Gửi' },
  attachment: { label: 'Tệp đính kèm' },
  reason: {
    label: 'Bạn muốn nói gì với chúng tôi?',
    placeholder: 'Nhập phản hồi tại đây - ý kiến của bạn rất có ý nghĩa với chúng tôi! 🌟',
  },
  feedback: {
    label: 'Bạn có cần Kivotalk trả lời không?',
    placeholder: 'Chúng tôi có thể liên hệ với bạn bằng cách nào (discord/email/khác)',
  },
  tabs: [
    { label: 'Có', value: 'yes' },
    { label: 'Không', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Lỗi', value: 'bugs' },
    { label: '🙋Gợi ý', value: 'suggestion' },
    { label: 'Khác', value: 'others' },
    { label: 'Đăng ký', value: 'subscription' },
  ],
  errorToast1: 'Vui lòng điền đầy đủ các mục bắt buộc.',
} satisfies Namespace<'survey'>;
