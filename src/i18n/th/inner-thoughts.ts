/*
 * Thai heading and empty state for a character's inner thoughts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '💭ความคิดในใจ' },
  empty: { label: 'ยังไม่มีความคิดในใจ' },
} satisfies Namespace<'innerThoughts'>;
