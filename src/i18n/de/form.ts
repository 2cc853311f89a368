/*
 * Provides the German form title, submit label and required-fields error.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formular' },
  submitButton: { label: 'Absenden' },
  errorToast1: 'Bitte füllen Sie alle Pflichtfelder aus.',
} satisfies Namespace<'form'>;
