/*
 * Supplies the Traditional Chinese texts for searching the FAQ.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: '找不到結果' },
  search: '搜尋',
} satisfies Namespace<'faq'>;
