/*
 * Gives the Russian title and empty-list text for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Внутренние мысли' },
  empty: { label: 'Внутренних мыслей пока нет' },
} satisfies Namespace<'innerThoughts'>;
