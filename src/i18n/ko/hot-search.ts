/*
 * Labels popular searches and the search history in Korean.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: '인기 검색어' },
  searchHistory: { label: '검색 기록' },
} satisfies Namespace<'hotSearch'>;
