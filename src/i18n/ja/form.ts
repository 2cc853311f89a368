/*
 * Supplies the Japanese title, submit label and required-fields error of a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'フォーム' },
  submitButton: { label: '送信' },
  errorToast1: '必須項目をすべてご記入ください。',
} satisfies Namespace<'form'>;
