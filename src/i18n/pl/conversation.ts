/*
 * Polish labels for rating a conversation: a title, a prompt for reasons and the submit button.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Oceń Rozmowę' },
  reason: { label: 'Podaj powody' },
  submitButton: { label: 'Wyślij' },
} satisfies Namespace<'conversation'>;
