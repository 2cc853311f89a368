/*
 * Vietnamese form labels, with a message for unfilled required fields.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Biểu mẫu' },
  submitButton: { label: 'Gửi' },
  errorToast1: 'Vui lòng điền đầy đủ các mục bắt buộc.',
} satisfies Namespace<'form'>;
