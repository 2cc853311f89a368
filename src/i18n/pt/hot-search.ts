/*
 * Supplies the Portuguese headings for popular searches and search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Pesquisas Populares' },
  searchHistory: { label: 'Histórico de Pesquisa' },
} satisfies Namespace<'hotSearch'>;
