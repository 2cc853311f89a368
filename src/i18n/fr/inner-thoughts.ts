/*
 * Provides the title and empty-state text for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Inner Thoughts' },
  empty: { label: 'Aucun inner thoughts' },
} satisfies Namespace<'innerThoughts'>;
