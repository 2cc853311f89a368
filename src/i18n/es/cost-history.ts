/*
 * Gives the Spanish title and the two tab captions for the history screen.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historial' },
  tabs: [
    { label: 'Ganado', value: 'earned' },
    { label: 'Uso', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
