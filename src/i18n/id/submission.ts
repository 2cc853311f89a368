/*
 * Gives the Indonesian title, submitted label and status label for submission history.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Riwayat Pengajuan',
  submitted: 'Diajukan',
  status: 'Status',
} satisfies Namespace<'submission'>;
