/*
 * Labels the popular searches and the search history in Russian.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Популярный поиск' },
  searchHistory: { label: 'История поиска' },
} satisfies Namespace<'hotSearch'>;
