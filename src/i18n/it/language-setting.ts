/*
 * Italian texts for choosing the app language, including the missing-choice error and the success
 * message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Impostazioni lingua' },
  submitButton: { label: 'Conferma' },
  languageError: 'Per favore scegli una lingua',
  languageChangeSuccess: 'Lingua aggiornata',
} satisfies Namespace<'languageSetting'>;
