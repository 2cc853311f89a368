/*
 * Arabic title and empty-list text for a character's inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭الأفكار الداخلية' },
  empty: { label: 'لا توجد أفكار داخلية' },
} satisfies Namespace<'innerThoughts'>;
