/*
 * French history tabs separating earned from used amounts by English value keys.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historique' },
  tabs: [
    { label: 'Gagné', value: 'earned' },
    { label: 'Utilisation', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
