/*
 * Indonesian labels for the favourites page, including its empty state.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favorit' },
  empty: { label: 'Belum ada favorit di sini' },
  deleteBtn: { label: 'Hapus' },
  dialoges: { label: 'Dialog' },
} satisfies Namespace<'favorites'>;
