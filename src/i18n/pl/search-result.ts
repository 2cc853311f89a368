/*
 * Polish sort options and an empty result that offers to create the character instead.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Popularne', value: 'popular' },
    { label: 'Nowe', value: 'new' },
  ],
  empty: { label: 'Nie znaleziono postaci, której szukasz.', btnTxt: 'Stwórz ją' },
} satisfies Namespace<'searchResult'>;
