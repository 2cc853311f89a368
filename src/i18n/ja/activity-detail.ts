/*
 * Supplies Japanese labels for two tabs, whose 'recommend' and 'latest' values stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'おすすめ', value: 'recommend' },
    { label: '最新', value: 'latest' },
  ],
  createBtn: '作成',
} satisfies Namespace<'activityDetail'>;
