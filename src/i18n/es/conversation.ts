/*
 * Gives the Spanish labels for the screen where a conversation is rated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Calificar Conversación' },
  reason: { label: 'Ingresa tus motivos' },
  submitButton: { label: 'Enviar' },
} satisfies Namespace<'conversation'>;
