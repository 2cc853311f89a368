/*
 * Labels the submission history page in Japanese, with submission time and status.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: '応募履歴',
  submitted: '応募日時',
  status: 'ステータス',
} satisfies Namespace<'submission'>;
