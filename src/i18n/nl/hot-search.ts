/*
 * Holds the Dutch headings for popular searches and search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Populaire Zoekopdrachten' },
  searchHistory: { label: 'Zoekgeschiedenis' },
} satisfies Namespace<'hotSearch'>;
