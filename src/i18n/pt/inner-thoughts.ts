/*
 * Supplies the Portuguese title and empty state for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Pensamentos Internos' },
  empty: { label: 'Nenhum pensamento interno' },
} satisfies Namespace<'innerThoughts'>;
