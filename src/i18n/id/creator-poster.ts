/*
 * Holds the Indonesian wording of the weekly creator report: labels for six metrics, three
 * explanatory popups and the headings of the report sections. The popups describe ranking,
 * rounding and growth rules in prose, but nothing is calculated here. A change to the real
 * calculation therefore needs a matching edit of these sentences.
 */
import type { Namespace } from '../texts';

/**
 * In the six metric entries `key` repeats the property name and stays untranslated, while `label`
 * and `desc` are display text. The growth formula in `content5` compares two weekly gains: 30 this
 * week against 10 last week gives 2 × 20 ÷ 40 = 1, or 100%. Its result stays between −200% and
 * 200%, and it has no value when both gains are zero. The number rules are coarse on purpose of
 * display: 250 and 999 both read "99+", and 1000 reads "999+". `%{rate}` and `%{rankNum}` are
 * placeholders and must keep their spelling.
 */
export default {
  chats: { label: 'Chat', key: 'chats', desc: 'Jumlah chat baru dengan karakter' },
  chars: { label: 'Karakter', key: 'chars', desc: 'Jumlah karakter baru yang dibuat' },
  views: { label: 'Tayangan', key: 'views', desc: 'Jumlah tayangan baru karakter di berbagai halaman' },
  users: {
    label: 'Pengguna',
    key: 'users',
    desc: 'Jumlah pengguna baru yang mulai mengobrol dengan karakter Anda',
  },
  follower: { label: 'Pengikut', key: 'follower', desc: 'Jumlah pengikut baru' },
  favorites: { label: 'Favorit', key: 'favorites', desc: 'Jumlah favorit baru yang diterima' },
  overviewPopup: {
    title: 'Ringkasan',
    content1:
      'Halaman ini menampilkan pertumbuhan dan peringkat global enam metrik utama Anda selama seminggu terakhir.',
    label1: 'Definisi Metrik',
    content2: `1. Pengikut: pengikut baru yang Anda peroleh.
2. Chat: pesan baru dalam chat dengan karakter Anda.
3. Karakter: karakter baru yang Anda buat.
4. Tayangan: berapa kali karakter Anda ditampilkan di semua halaman.
5. Pengguna: pengguna baru yang mulai mengobrol dengan karakter Anda. Setiap pengguna dihitung satu kali.
6. Favorit: berapa kali karakter Anda ditambahkan ke favorit.`,
    label2: 'Grafik Radar',
    content3: 'Grafik terbagi menjadi empat tingkat dari dalam ke luar: 0%, 50%, 75%, dan 99%.\n',
    content4: `1. Area merah muda terang adalah rata-rata semua pengguna.
2. Tanda merah muda tua adalah posisi Anda. Makin ke luar, makin baik.`,
    label3: 'Perhitungan Tingkat Pertumbuhan',
    content5: `Persentase di bawah menunjukkan pertumbuhan dibandingkan minggu lalu:
    2 × (Tambahan minggu ini − Tambahan minggu lalu) ÷ (|Tambahan minggu ini| + |Tambahan minggu lalu|)`,
  },
  top3CharactersPopup: {
    title: '3 Karakter Teratas',
    content1:
      'Bagian ini menampilkan tiga karakter Anda dengan gabungan total chat dan favorit tertinggi, beserta pertumbuhan terbarunya.',
    label1: 'Aturan Peringkat',
    content2: `1. Peringkat didasarkan pada total chat dan total favorit.
2. Panah di samping angka menunjukkan kenaikan atau penurunannya pada periode ini.`,
    label2: 'Tampilan Angka',
    content3: `1. Kurang dari 100: ditampilkan angka sebenarnya.
2. 100 – 999: ditampilkan "99+".
3. 1000 atau lebih: ditampilkan "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Karakter Trending',
    content1: 'Bagian ini menampilkan karakter baru Anda yang paling menonjol.',
    label1: 'Syarat',
    content2: 'Karakter publik terbaik Anda yang dibuat pada periode ini.',
    label2: 'Dasar Peringkat',
    content3: 'Terutama jumlah chat baru.',
    label3: 'Informasi yang Ditampilkan',
    content4: `1. Chat: jumlah chat baru pada periode ini.
2. Top: posisi karakter di antara semua karakter publik baru. Makin kecil persentasenya, makin baik.`,
  },
  weeklyReport: 'Laporan Mingguan',
  overview: 'Ringkasan',
  average: 'Rata-rata',
  yourData: 'Data Anda',
  overRate: 'Di atas %{rate} pengguna',
  top3Characters: '%{rankNum} Karakter Teratas',
  trendingCharacters: 'Karakter Populer',
  notrending: 'Belum ada karakter trending minggu ini.\nTerus Berkarya!',
} satisfies Namespace<'creatorPoster'>;
