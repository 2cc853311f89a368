/*
 * Thai heading and column labels for the history of submitted works.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'ประวัติการส่งผลงาน',
  submitted: 'ส่งเมื่อ',
  status: 'สถานะ',
} satisfies Namespace<'submission'>;
