/*
 * Arabic headings for popular searches and the search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'البحث الشائع' },
  searchHistory: { label: 'سجل البحث' },
} satisfies Namespace<'hotSearch'>;
