/*
 * Supplies the Traditional Chinese texts of a generic form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '表單' },
  submitButton: { label: '送出' },
  errorToast1: '請填寫所有必填欄位。',
} satisfies Namespace<'form'>;
