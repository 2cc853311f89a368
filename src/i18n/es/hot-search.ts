/*
 * Gives the Spanish headings for popular searches and past searches.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Búsquedas Populares' },
  searchHistory: { label: 'Historial de Búsqueda' },
} satisfies Namespace<'hotSearch'>;
