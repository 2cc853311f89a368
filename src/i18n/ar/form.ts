/*
 * Arabic title, submit button and missing-fields message of a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'استمارة' },
  submitButton: { label: 'إرسال' },
  errorToast1: 'يرجى ملء جميع الحقول المطلوبة.',
} satisfies Namespace<'form'>;
