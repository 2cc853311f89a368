/*
 * Italian title and empty-state text for the message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Assistente messaggi' },
  empty: { label: "Qui non c'è nessun commento" },
} satisfies Namespace<'assistant'>;
