/*
 * Polish title and tabs for the history of earned and spent currency; 'earned' and 'usage' are
 * fixed identifiers.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historia' },
  tabs: [
    { label: 'Zarobione', value: 'earned' },
    { label: 'Użycie', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
