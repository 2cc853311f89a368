/*
 * Holds the Dutch sort options and empty-result text for searches; only the labels are translated.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Populair', value: 'popular' },
    { label: 'Nieuw', value: 'new' },
  ],
  empty: { label: 'Het personage dat u zocht, is niet gevonden.', btnTxt: 'Maak Er Een' },
} satisfies Namespace<'searchResult'>;
