/*
 * Supplies Japanese headings for popular searches and the search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: '人気の検索' },
  searchHistory: { label: '検索履歴' },
} satisfies Namespace<'hotSearch'>;
