/*
 * Arabic tab labels and create button of the activity screen.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'توصية', value: 'recommend' },
    { label: 'الأحدث', value: 'latest' },
  ],
  createBtn: 'إنشاء',
} satisfies Namespace<'activityDetail'>;
