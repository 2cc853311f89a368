/*
 * Holds the Dutch title and column-style labels for submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Indieningsgeschiedenis',
  submitted: 'Ingediend',
  status: 'Status',
} satisfies Namespace<'submission'>;
