/*
 * Provides the German texts for choosing a language, including the missing-choice error and
 * success notice.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Spracheinstellung' },
  submitButton: { label: 'Bestätigen' },
  languageError: 'Bitte wählen Sie eine Sprache',
  languageChangeSuccess: 'Sprache geändert',
} satisfies Namespace<'languageSetting'>;
