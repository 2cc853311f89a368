/*
 * Spanish sort options and empty-state text for a character search; value holds the untranslated
 * sort key.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Popular', value: 'popular' },
    { label: 'Nuevo', value: 'new' },
  ],
  empty: { label: 'No encontramos el personaje que buscas.', btnTxt: 'Crear Uno' },
} satisfies Namespace<'searchResult'>;
