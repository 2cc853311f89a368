/*
 * Provides Indonesian wording for a character and creator browsing screen, covering its tabs,
 * ranking filters, rule popups and empty states. Tab entries pair a translated label with a fixed
 * value, so code can act on the value while the user reads the label.
 */
import type { Namespace } from '../texts';

/**
 * Labels repeat across lists while values differ: "Semua" is total_msg in cate3 but all in cate1,
 * so a choice has to be identified by value. The four popupBanner lines explain the cate1 periods
 * in the same order, and rankRules names the cate3 tabs in its prose, so renaming or reordering a
 * tab means rewording these too. The indentation inside the rankRules literal is part of the
 * string.
 */
export default {
  home_tabs3: [
    { label: '👣 Mengikuti', value: 'following' },
    { label: '👍 Direkomendasikan', value: 'recommend' },
    { label: '🔥 Populer', value: 'popular' },
  ],
  cate3: [
    { label: 'Semua', value: 'total_msg' },
    { label: 'Populer', value: 'week_msg' },
    { label: 'Pengikut', value: 'total_follower' },
  ],
  cate4: [
    { label: 'Karakter', value: 'character' },
    { label: 'Pencipta', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: 'Semua', value: 'all' },
      { label: 'Hari', value: 'day' },
      { label: 'Minggu', value: 'week' },
      { label: 'Bulan', value: 'month' },
    ],
  },
  empty: { label: 'Karakter yang Anda cari tidak ditemukan.', btnTxt: 'Buat Sendiri' },
  popupBanner: {
    title: 'Jadwal Pembaruan',
    label1: 'Semua: Diperbarui setiap 3 bulan pada tanggal 1 pukul 11:00 (Waktu Jepang)',
    label2: 'Harian: Diperbarui setiap hari pukul 11:00 (Waktu Jepang)',
    label3: 'Mingguan: Diperbarui setiap Senin pukul 11:00 (Waktu Jepang)',
    label4: 'Bulanan: Diperbarui setiap tanggal 1 pukul 11:00 (Waktu Jepang)',
  },
  rankRules: {
    title: 'Aturan Peringkat Kreator',
    content: `1. Ada tiga peringkat kreator: Semua, Tren (tab Populer), dan Pengikut.

      2. Semua: diperbarui setiap hari pukul 11.00 (Waktu Tokyo). Menampilkan 20 kreator teratas berdasarkan total obrolan karakter mereka sebelum pembaruan.

      3. Tren: diperbarui setiap hari pukul 11.00 (Waktu Tokyo). Menampilkan 20 kreator teratas berdasarkan pertambahan obrolan karakter mereka dalam sehari terakhir.

      4. Pengikut: diperbarui setiap hari pukul 11.00 (Waktu Tokyo). Menampilkan 20 kreator teratas berdasarkan jumlah pengikut.

      5. Hanya obrolan dengan karakter publik yang dihitung.`,
  },
  nofollowData: 'Belum ada konten. Ayo ikuti lebih banyak pencipta!',
  foryou: 'Untuk Anda',
  chat: 'Obrolan',
  characters: 'Karakter',
  followers: 'Pengikut',
} satisfies Namespace<'square'>;
