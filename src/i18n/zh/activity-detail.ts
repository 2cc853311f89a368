/*
 * Traditional Chinese tabs and create button for the activity detail page.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: '推薦', value: 'recommend' },
    { label: '最新', value: 'latest' },
  ],
  createBtn: '建立',
} satisfies Namespace<'activityDetail'>;
