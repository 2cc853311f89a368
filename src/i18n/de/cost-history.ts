/*
 * German title and tabs of the history of earnings and spending.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Verlauf' },
  tabs: [
    { label: 'Erhalten', value: 'earned' },
    { label: 'Ausgegeben', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
