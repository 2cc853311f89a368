/*
 * Polish title, submit label and required-fields error of a form.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Formularz' },
  submitButton: { label: 'Wyślij' },
  errorToast1: 'Proszę wypełnić wszystkie wymagane pola.',
} satisfies Namespace<'form'>;
