/*
 * Indonesian texts for the creator centre, checked at compile time against the `creatorCenter`
 * namespace; `%{num1}` must survive translation unchanged.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Pusat Kreator',
  followers: 'Pengikut',
  characters: 'Karakter',
  chat: 'Chat',
  showCreator:
    'Setelah Anda membuat minimal %{num1} karakter publik, laporan mingguan akan tersedia mulai periode statistik berikutnya',
  overview: 'Ringkasan',
  more: 'Lainnya',
  create: 'Buat',
  draft: 'Draf',
  community: 'Komunitas',
} satisfies Namespace<'creatorCenter'>;
