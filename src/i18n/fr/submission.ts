/*
 * French text for a submission history page; pageTitle is a bare string here, not an object with a
 * label.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Historique des envois',
  submitted: 'Envoyé',
  status: 'Statut',
} satisfies Namespace<'submission'>;
