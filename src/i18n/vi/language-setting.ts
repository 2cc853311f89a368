/*
 * Vietnamese labels for picking a language, with messages for a missing choice and success.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Cài đặt ngôn ngữ' },
  submitButton: { label: 'Xác nhận' },
  languageError: 'Vui lòng chọn ngôn ngữ',
  languageChangeSuccess: 'Cập nhật thành công',
} satisfies Namespace<'languageSetting'>;
