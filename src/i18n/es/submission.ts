/*
 * Spanish page title and column-style labels for a submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Historial de Envíos',
  submitted: 'Enviado',
  status: 'Estado',
} satisfies Namespace<'submission'>;
