/*
 * German texts of the form for rating a conversation and giving reasons.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Gespräch bewerten' },
  reason: { label: 'Nennen Sie Ihre Gründe' },
  submitButton: { label: 'Absenden' },
} satisfies Namespace<'conversation'>;
