/*
 * Portuguese title and empty-list text for the message assistant page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Assistente de Mensagens' },
  empty: { label: 'Nenhum comentário por aqui' },
} satisfies Namespace<'assistant'>;
