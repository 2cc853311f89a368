/*
 * Supplies the Traditional Chinese texts of the submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: '投稿紀錄',
  submitted: '投稿時間',
  status: '狀態',
} satisfies Namespace<'submission'>;
