/*
 * Holds the Indonesian community guidelines as one Markdown string next to a page title. It moves
 * from the reasons for blocking a character to what a block changes for everyone, and then to the
 * sanctions for its creator.
 */
import type { Namespace } from '../texts';

/**
 * The three spaces before the inner bullets place them inside their numbered item; with less
 * indentation Markdown would end the numbered list there. Headings and paragraphs stay at the left
 * edge, since four leading spaces can turn them into a code block.
 */
export default {
  pageTitle: 'Pedoman Komunitas',
  content: `## Karakter yang Kami Blokir

Semua orang berhak merasa aman di Kivotalk. Kami memblokir karakter jika gambar, teks, atau pesannya memuat salah satu hal berikut:

1. Konten seksual yang merugikan orang lain, seperti:
   - Materi pelecehan seksual anak (CSAM/CP) atau konten seksual apa pun yang melibatkan anak di bawah umur
   - Kekerasan seksual atau hubungan seksual tanpa persetujuan
   - Gambar seksual orang sungguhan
2. Kekerasan ekstrem, seperti:
   - Penyiksaan, kekejaman, atau adegan berdarah
   - Pengagungan bunuh diri, tindakan melukai diri sendiri, atau terorisme
3. Kebencian dan pelecehan: serangan terhadap orang lain karena ras, kebangsaan, agama, jenis kelamin, orientasi seksual, atau disabilitasnya.

## Dampak Pemblokiran Karakter

Saat karakter diblokir, perubahan berikut berlaku bagi semua orang:

- Akses: Karakter tidak dapat ditemukan lagi di Kivotalk.
- Interaksi: Pesan baru tidak dapat dikirim ke karakter tersebut.
- Riwayat: Anda masih dapat membaca obrolan lama, tetapi tidak dapat melanjutkannya.

## Sanksi bagi Kreator

Siapa pun bisa berbuat salah. Namun, jika Anda berulang kali melanggar aturan ini, kami akan membatasi akun Anda.

Inilah yang berubah bagi Anda:

- Profil: Halaman profil Anda disembunyikan.
- Karakter baru: Anda tidak dapat lagi membuat atau memublikasikan karakter publik.
`,
} satisfies Namespace<'communityGuide'>;
