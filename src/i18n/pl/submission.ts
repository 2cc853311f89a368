/*
 * Polish title and status labels for the submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Historia Zgłoszeń',
  submitted: 'Zgłoszono',
  status: 'Status',
} satisfies Namespace<'submission'>;
