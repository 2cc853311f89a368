/*
 * Supplies the Portuguese title and labels for the submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Histórico de Envios',
  submitted: 'Submitted',
  status: 'Status',
} satisfies Namespace<'submission'>;
