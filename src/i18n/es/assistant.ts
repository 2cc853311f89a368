/*
 * Supplies the Spanish title and empty-list text for a message assistant page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Asistente de mensajes' },
  empty: { label: 'Aquí no hay comentarios' },
} satisfies Namespace<'assistant'>;
