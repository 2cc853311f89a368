/*
 * Supplies the Italian labels for a submission history screen, checked against
 * Namespace<'submission'>.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Cronologia delle invii',
  submitted: 'Inviato',
  status: 'Stato',
} satisfies Namespace<'submission'>;
