/*
 * Gives the Spanish search caption and no-results message for the help screen.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'No se encontraron resultados' },
  search: 'Buscar',
} satisfies Namespace<'faq'>;
