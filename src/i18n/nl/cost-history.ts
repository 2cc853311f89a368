/*
 * Supplies the Dutch title and the earned and usage tabs of the history page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Geschiedenis' },
  tabs: [
    { label: 'Verdiend', value: 'earned' },
    { label: 'Gebruik', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
