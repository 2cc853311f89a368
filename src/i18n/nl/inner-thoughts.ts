/*
 * Holds the Dutch title and empty-list text for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Binnenste Gedachten' },
  empty: { label: 'Geen inner thoughts' },
} satisfies Namespace<'innerThoughts'>;
