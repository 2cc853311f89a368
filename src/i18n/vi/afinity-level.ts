/*
 * Vietnamese texts about closeness to a character; the number of days is not part of them.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Cấp độ afinity' },
  connected: 'Đã kết nối được',
  days: 'ngày',
  affection: 'Độ thân thiết',
} satisfies Namespace<'afinityLevel'>;
