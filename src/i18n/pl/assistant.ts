/*
 * Polish title and empty-state text for the message assistant page, checked against the
 * 'assistant' namespace.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Asystent Wiadomości' },
  empty: { label: 'Brak Komentarzy' },
} satisfies Namespace<'assistant'>;
