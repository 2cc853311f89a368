/*
 * Arabic title and column texts of the submission history, as plain strings without label objects.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'سجل الإرسال',
  submitted: 'تاريخ الإرسال',
  status: 'الحالة',
} satisfies Namespace<'submission'>;
