/*
 * Italian headings for popular searches and the search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Ricerca Popolare' },
  searchHistory: { label: 'Cronologia delle Ricerche' },
} satisfies Namespace<'hotSearch'>;
