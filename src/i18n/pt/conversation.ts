/*
 * Portuguese title, reason prompt and submit caption for rating conversations.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Avaliar Conversa' },
  reason: { label: 'Digite seus motivos' },
  submitButton: { label: 'Enviar' },
} satisfies Namespace<'conversation'>;
