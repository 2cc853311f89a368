/*
 * Portuguese history tabs, earned and usage; their values stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Histórico' },
  tabs: [
    { label: 'Ganho', value: 'earned' },
    { label: 'Uso', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
