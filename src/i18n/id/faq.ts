/*
 * Indonesian search label and no-results text for the FAQ.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'Tidak Ada Hasil' },
  search: 'Cari',
} satisfies Namespace<'faq'>;
