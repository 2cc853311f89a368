/*
 * Supplies the Traditional Chinese texts of the inner thoughts page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭 內心想法' },
  empty: { label: '還沒有內心想法' },
} satisfies Namespace<'innerThoughts'>;
