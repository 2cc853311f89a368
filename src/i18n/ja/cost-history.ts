/*
 * Supplies Japanese labels for a history of amounts earned and used; the tab values stay
 * untranslated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '履歴' },
  tabs: [
    { label: '獲得', value: 'earned' },
    { label: '利用', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
