/*
 * Indonesian headings for popular searches and the search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Pencarian Populer' },
  searchHistory: { label: 'Riwayat Pencarian' },
} satisfies Namespace<'hotSearch'>;
