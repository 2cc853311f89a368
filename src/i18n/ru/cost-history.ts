/*
 * Labels a history page in Russian, split into earned and used.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'История' },
  tabs: [
    { label: 'Заработано', value: 'earned' },
    { label: 'Использование', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
