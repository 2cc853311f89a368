/*
 * Supplies the Indonesian search result texts: sort choices and the no-match message with its
 * button.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Populer', value: 'popular' },
    { label: 'Baru', value: 'new' },
  ],
  empty: { label: 'Karakter yang Anda cari tidak ditemukan.', btnTxt: 'Buat Sendiri' },
} satisfies Namespace<'searchResult'>;
