/*
 * Labels a submission history in Russian, with columns for submission and status.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'История отправок',
  submitted: 'Отправлено',
  status: 'Статус',
} satisfies Namespace<'submission'>;
