/*
 * Indonesian text for choosing which characters to connect with: search, suggestions, select all
 * and confirm, plus a title with two explanatory lines.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Undang Lebih Banyak Teman' },
  suggested: { label: 'Disarankan' },
  searchPlaceholder: { label: 'Cari karakter lainnya' },
  selectAll: { label: 'Pilih Semua' },
  pageTitle: {
    label: 'Koneksi Saya',
    label2: 'Dengan siapa Anda ingin terhubung?',
    label3: 'Anda bebas memposting, dan mereka yang Anda pilih dapat melihat serta membalasnya.',
  },
  button: { confirm: 'Konfirmasi' },
} satisfies Namespace<'connection'>;
