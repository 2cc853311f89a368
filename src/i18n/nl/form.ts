/*
 * Holds the Dutch form title, submit label and required-fields message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formulier' },
  submitButton: { label: 'Versturen' },
  errorToast1: 'Vul alle verplichte velden in.',
} satisfies Namespace<'form'>;
