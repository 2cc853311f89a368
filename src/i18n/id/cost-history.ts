/*
 * Indonesian text for a history page with two tabs, earned and usage, told apart by value.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Riwayat' },
  tabs: [
    { label: 'Diperoleh', value: 'earned' },
    { label: 'Penggunaan', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
