/*
 * Holds the French headings for popular searches and search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Recherches populaires' },
  searchHistory: { label: 'Historique de recherche' },
} satisfies Namespace<'hotSearch'>;
