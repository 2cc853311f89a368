/*
 * Italian form labels and the error for required fields left blank.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Modulo' },
  submitButton: { label: 'Invia' },
  errorToast1: 'Per favore compila tutti i campi obbligatori.',
} satisfies Namespace<'form'>;
