/*
 * Polish title and empty-state text for a character's inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Myśli Wewnętrzne' },
  empty: { label: 'Brak wewnętrznych myśli' },
} satisfies Namespace<'innerThoughts'>;
