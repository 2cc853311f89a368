/*
 * Polish texts for switching the app language, with a prompt to choose one and a success message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Ustawienia Języka' },
  submitButton: { label: 'Potwierdź' },
  languageError: 'Wybierz Język',
  languageChangeSuccess: 'Zaktualizowano',
} satisfies Namespace<'languageSetting'>;
