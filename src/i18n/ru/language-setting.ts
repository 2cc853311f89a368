/*
 * Words the language picker in Russian, with messages for no choice and for success.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Настройка языка' },
  submitButton: { label: 'Подтвердить' },
  languageError: 'Выберите язык',
  languageChangeSuccess: 'Язык изменен',
} satisfies Namespace<'languageSetting'>;
