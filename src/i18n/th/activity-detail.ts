/*
 * Thai tab and button labels; the `value` strings are fixed codes and stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'แนะนำ', value: 'recommend' },
    { label: 'ล่าสุด', value: 'latest' },
  ],
  createBtn: 'สร้าง',
} satisfies Namespace<'activityDetail'>;
