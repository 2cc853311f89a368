/*
 * Holds the Dutch texts for choosing a language, including its error and success messages.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Taalinstelling' },
  submitButton: { label: 'Bevestigen' },
  languageError: 'Kies een taal',
  languageChangeSuccess: 'Taal bijgewerkt',
} satisfies Namespace<'languageSetting'>;
