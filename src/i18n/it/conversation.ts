/*
 * Italian title, reason prompt and submit label for rating a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Valuta conversazione' },
  reason: { label: 'Inserisci le tue motivazioni' },
  submitButton: { label: 'Invia' },
} satisfies Namespace<'conversation'>;
