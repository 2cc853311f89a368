/*
 * Exports one long Indonesian guide, written as Markdown, that walks a creator through the
 * character form. It follows the form from basic settings through public information, personality,
 * opening dialogue and advanced settings, and ends with a checklist to use before publishing. The
 * wording leans on labels defined in ugc.ts, such as "+ Tambah Tag" and "Template", and on the
 * limit of 9 avatar images stated there. A change to those form texts therefore has to be carried
 * over here, or the guide will direct readers to names they cannot find on the form.
 */
import type { Namespace } from '../texts';

/**
 * The double backslash matters: in a template literal \\[ becomes \[ at run time, which Markdown
 * shows as a plain bracket. A single backslash would be dropped by JavaScript, leaving an
 * unescaped bracket. Text lines start at column zero because leading spaces would enter the
 * string, and four of them can turn a Markdown paragraph into a code block. The blank line before
 * each --- is needed too, since a rule directly under text makes that text a heading. The fields
 * of the detailed template repeat those in public_info of ugc.ts, there without backslashes, so
 * edit both together.
 */
export default {
  content: `## Panduan Lengkap Pembuatan Karakter: Membangun Karakter Populer dari Nol

Selamat datang, Creator! Panduan ini menemanimu mengisi formulir karakter langkah demi langkah: dari ide pertama hingga menjadi karakter yang membuat pemain betah mengobrol.

---

📖 Daftar Isi

Pengaturan Dasar: Menentukan Jiwa Karaktermu
- Pilih nama yang mudah diingat pemain
- Tulis slogan yang membuat penasaran
- Temukan gaya avatar yang pas

Informasi Publik: Menciptakan Kesan Pertama yang Memikat
- Profil dasar dan profil detail
- Cara mengisi setiap kolom

Kepribadian: Menghadirkan Kedalaman dan Kontras
- Kepribadian inti dan interaksi
- “Gap Moe” (kontras yang memikat) dan pantangan

Dialog Pembuka: Merancang Pertemuan Pertama yang Sempurna
- Latar belakang dan suasana
- Hook pada pesan pertama
- Cara menggunakan status

Pengaturan Lanjutan: Membangun Dunia yang Utuh
- NPC pendukung
- Informasi lainnya
- Persona pengguna

Pemeriksaan Akhir: Daftar Periksa Sebelum Rilis

---

Pengaturan Dasar: Menentukan Jiwa Karaktermu

Dalam tiga detik pertama, pemain sudah memutuskan apakah mereka ingin berkenalan dengan karaktermu. Pengaturan inilah yang pertama mereka lihat.

Info Dasar
- Nama: Buat yang singkat dan mudah diingat. Kamu bisa menambahkan julukan, seperti “Leon, Sang Penjaga Malam”.
- Jenis Kelamin: Pilih laki-laki, perempuan, atau lainnya. Gender memengaruhi cara karakter memandang dan mengekspresikan dirinya.

Avatar
- Unggah hingga 9 gambar, lalu pilih salah satunya sebagai avatar utama.

💡 Tips: Gambar persegi (1:1) yang tajam terlihat paling bagus.

Tag
- Ketuk “+ Tambah Tag”, lalu masukkan kata yang menggambarkan karaktermu. Pemain menemukan karakter lewat tag.
- Contoh yang bagus: “Tsundere”, “Sejarah”, “Kampus”, dan “Yandere”.

Slogan (Tagline)
- Inilah kolom terpenting: satu kalimat yang membuat pemain ingin mulai mengobrol.
- 🧐 Biasa vs. memikat: “Dia murid yang baik” nyaris tidak bercerita apa-apa. Dua slogan ini membuat pemain penasaran:
  - ✅ Mendebarkan: “Lupa bawa payung lagi? Bagus. Berarti kita harus sepayung berdua.”
  - ✅ Kontras: “Hakim paling galak di kota, yang selalu menangis saat menonton video kucing.”

Catatan Pembuat
- Di sinilah kamu menyapa pemain. Ceritakan sumber inspirasimu, akun media sosialmu, atau mode obrolan yang kamu sarankan.

Pengaturan Privasi
- Publik: Semua pemain bisa menemukan karaktermu dan mengobrol dengannya.
- Pribadi: Hanya kamu yang bisa mengobrol dengannya. Cocok untuk uji coba atau dipakai sendiri.

---

Informasi Publik: Menciptakan Kesan Pertama yang Memikat

Inilah hal pertama yang diketahui pemain dan AI tentang karaktermu.
Ketuk “Template”, terapkan salah satu dari dua template, lalu isi kolomnya.

🔹 Template 1: Profil Dasar
- Kolom yang Tersedia: Tulis beberapa kata di setiap kolom, dan lewati yang tidak kamu perlukan.

\\[Umur\\]:
\\[Tinggi Badan\\]:
\\[Pekerjaan/Identitas\\]:
\\[Zodiak\\]:
\\[Ciri Fisik\\]:
\\[MBTI\\]:
\\[Ulang Tahun\\]:
\\[Latar Dunia Karakter\\]:
\\[Hubungan dengan Pengguna\\]:

💡 Tips: Tulis dengan singkat agar pemain langsung menangkap intinya.

🔹 Template 2: Profil Detail
- Kolom dengan Petunjuk: Baris di bawah setiap kolom menunjukkan apa yang perlu kamu tulis.

\\[Umur\\]:
-Umur Sebenarnya atau Rentang Umur:
-Tahap Kehidupan:

\\[Pekerjaan/Identitas\\]:
-Peran Saat Ini:
-Cara Memandang Perannya:

\\[Tinggi Badan\\]:
-Ukuran:
-Kesan yang Ditimbulkan:

\\[Zodiak\\]:
-Nama Zodiak:
-Sifat dari Zodiaknya:

\\[Ciri Fisik\\]:
-Penampilan Keseluruhan:
-Kesan Pertama:
-Ciri Khas:

\\[MBTI\\]:
-Tipe:
-Cara Berbicara:

\\[Ulang Tahun\\]:
-Tanggal:
-Makna Khusus:

\\[Latar Dunia Karakter\\]:
-Dunia atau Zaman:
-Lingkungan Sehari-hari:
-Gaya Hidup:
-Orang di Sekitarnya:

\\[Hubungan dengan Pengguna\\]:
-Hubungan Saat Ini:
-Cara Berinteraksi:

---

Kepribadian: Menghadirkan Kedalaman dan Kontras

Kepribadian adalah “otak” karakter. Bagian ini menentukan cara karakter berpikir, merasa, dan menjawab.

1. Kepribadian luar: Bagaimana sikap karakter terhadap orang asing? Contoh: dingin dan angkuh.
2. Kepribadian asli: Apa yang tersembunyi di baliknya? Contoh: pemalu dan takut sendirian. Kontras inilah yang disebut “Gap Moe”.
3. Yang disukai dan tidak disukai: Sebutkan hal yang konkret, seperti “suka hari hujan, benci dibohongi”.
4. Pemicu debar hati: Kata-kata atau tindakan apa yang membuat jantung karakter berdegup lebih kencang?
5. Pantangan: Apa yang tidak akan pernah dilakukan atau dimaafkan karakter?

---

Dialog Pembuka: Merancang Pertemuan Pertama yang Sempurna

Latar Belakang
- Gambarkan waktu, tempat, dan suasana pertemuan pertama.
- Contoh: “Sudah tengah malam, dan kereta terakhir baru saja berangkat. Tinggal kalian berdua di peron.”

Pesan Pertama
- Pesan pertama perlu hook: sesuatu yang memancing pemain untuk membalas.

💡 Tips: Awali dengan tindakan dan akhiri dengan pertanyaan terbuka.

- Contoh: (Dia menyodorkan secangkir cokelat panas di atas meja.) “Malam ini kamu terlambat. Ada apa?”

Status: Menampilkan keadaan karakter di akhir atau awal setiap pesan. Contoh:

📅 Tanggal: YYYY/MM/DD
💭 Pikiran Batin: Semoga dia mau tinggal sebentar lagi.
👔 Pakaian: kemeja putih dengan lengan digulung

---

Pengaturan Lanjutan: Membangun Dunia yang Utuh

NPC Pendukung
Tambahkan tokoh lain ke dalam cerita, seperti saingan, pengikut setia, atau bahkan hewan peliharaan. Mereka menghadirkan kejutan baru dan emosi yang kuat.

Informasi Lainnya
Inilah ensiklopedia rahasia duniamu. Tuliskan legenda, senjata, sihir, atau petanya, dan karaktermu akan mengetahui semuanya.

Persona Pengguna
Tentukan siapa pemain dalam cerita ini: teman masa kecil, atau buronan? Ini menentukan nada bicara karakter kepada pemain.

---

Pemeriksaan Akhir: Daftar Periksa Sebelum Rilis

1. Apakah slogannya menarik?
2. Apakah pesan pertamanya mudah dibalas?
3. Apakah statusnya tampil dengan benar?
4. Apakah ada salah ketik?

Sudah semua? Publikasikan karaktermu dan mulailah obrolan pertama! ✨
`,
} satisfies Namespace<'ugcGuide'>;
