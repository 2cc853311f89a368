/*
 * Polish headings for popular searches and the user's search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Popularne Wyszukiwania' },
  searchHistory: { label: 'Historia Wyszukiwania' },
} satisfies Namespace<'hotSearch'>;
