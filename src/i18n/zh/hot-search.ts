/*
 * Supplies the Traditional Chinese headings for popular and past searches.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: '熱門搜尋' },
  searchHistory: { label: '搜尋紀錄' },
} satisfies Namespace<'hotSearch'>;
