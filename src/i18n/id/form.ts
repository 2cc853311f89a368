/*
 * Indonesian title, submit label and required-fields error for a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formulir' },
  submitButton: { label: 'Kirim' },
  errorToast1: 'Harap isi semua kolom wajib.',
} satisfies Namespace<'form'>;
