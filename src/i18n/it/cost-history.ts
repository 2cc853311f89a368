/*
 * Italian title and earned or usage tabs for the history page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Cronologia' },
  tabs: [
    { label: 'Guadagnato', value: 'earned' },
    { label: 'Utilizzo', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
