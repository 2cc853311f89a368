/*
 * Provides the German headings for popular searches and search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Häufig gesucht' },
  searchHistory: { label: 'Suchverlauf' },
} satisfies Namespace<'hotSearch'>;
