/*
 * Supplies the Dutch texts of the form for rating a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Beoordeel Gesprek' },
  reason: { label: 'Vertel ons waarom' },
  submitButton: { label: 'Versturen' },
} satisfies Namespace<'conversation'>;
