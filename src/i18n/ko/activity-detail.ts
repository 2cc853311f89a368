/*
 * Gives the Korean tabs and create button of the activity page.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: '추천', value: 'recommend' },
    { label: '최신', value: 'latest' },
  ],
  createBtn: '만들기',
} satisfies Namespace<'activityDetail'>;
