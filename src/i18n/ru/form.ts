/*
 * Words a questionnaire in Russian, with an error for unfilled required fields.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Анкета' },
  submitButton: { label: 'Отправить' },
  errorToast1: 'Заполните все обязательные поля.',
} satisfies Namespace<'form'>;
