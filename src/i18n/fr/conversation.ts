/*
 * French labels for a form that rates a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Noter la conversation' },
  reason: { label: 'Indiquez vos raisons' },
  submitButton: { label: 'Envoyer' },
} satisfies Namespace<'conversation'>;
