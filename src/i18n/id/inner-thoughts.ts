/*
 * Indonesian title and empty-state text for inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭Pikiran Batin' },
  empty: { label: 'Belum ada pikiran batin' },
} satisfies Namespace<'innerThoughts'>;
