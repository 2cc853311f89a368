/*
 * Provides the title and the German empty-list text for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Inner Thoughts' },
  empty: { label: 'Keine inneren Gedanken' },
} satisfies Namespace<'innerThoughts'>;
