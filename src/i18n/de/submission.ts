/*
 * Provides the German title and column wording for past submissions.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Bisherige Einreichungen',
  submitted: 'Eingereicht',
  status: 'Status',
} satisfies Namespace<'submission'>;
