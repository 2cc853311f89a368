/*
 * Vietnamese tab and button labels; the `value` codes are the Thai ones.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Đề xuất', value: 'recommend' },
    { label: 'Mới nhất', value: 'latest' },
  ],
  createBtn: 'Tạo',
} satisfies Namespace<'activityDetail'>;
