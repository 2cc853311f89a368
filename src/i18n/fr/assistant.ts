/*
 * French title and empty-state text for a message assistant page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Assistant de messages' },
  empty: { label: 'Aucun commentaire ici' },
} satisfies Namespace<'assistant'>;
