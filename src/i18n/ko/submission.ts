/*
 * Supplies the Korean page title and status labels for submissions.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: '제출 내역',
  submitted: '제출됨',
  status: '상태',
} satisfies Namespace<'submission'>;
