/*
 * Thai history texts; the tabs are told apart by `value`, not by label.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ประวัติ' },
  tabs: [
    { label: 'ได้รับ', value: 'earned' },
    { label: 'ใช้ไป', value: 'usage' },
  ],
} satisfies Namespace<'costHistory'>;
