/*
 * Supplies the Indonesian community guidelines for creators as a page title and one long
 * Markdown-style text. The text moves from content rules to enforcement and then to how users can
 * report a character. Its structure lives in the string itself, so headings and paragraphs are
 * edited here together with the wording.
 */
import type { Namespace } from '../texts';

/**
 * The template literal keeps its line breaks and any leading spaces, which is why the text starts
 * at column zero: indenting it by four spaces would turn paragraphs into Markdown code blocks. The
 * blank line above `---` matters too, since directly under text it would make that text a heading.
 */
export default {
  pageTitle: 'Pedoman Komunitas Kreator',
  content: `Para kreator yang terhormat,

Terima kasih telah menghidupkan karakter Anda di Kivotalk! Kami ingin tempat ini menjadi ruang yang kreatif, positif, dan aman bagi semua orang.
Untuk menjaganya, kami meninjau karakter berdasarkan pedoman berikut.

## I. Persyaratan Konten Orisinal

Segala hal tentang karakter Anda harus merupakan karya sendiri: gambar, latar belakang, cerita, dan kepribadiannya.
Mohon jangan memublikasikan karakter yang jelas diambil dari film, serial, animasi, novel, atau gim, dan jangan menggunakan gambar orang sungguhan dengan cara yang melanggar hak mereka.

## II. Perlindungan Kekayaan Intelektual

Jangan menyalin atau menggunakan karya orang lain tanpa izin. Jika terbukti ada pelanggaran, kami akan menindaknya sesuai dengan kebijakan platform.

## III. Keamanan Konten & Perlindungan Anak di Bawah Umur

Konten seksual yang eksplisit atau tidak pantas dilarang. Jangan pernah memublikasikan apa pun yang menampilkan, melibatkan, menyiratkan, atau mengesankan anak di bawah umur dalam situasi yang tidak patut.

## IV. Kebijakan Saling Menghormati & Antidiskriminasi

Tidak ada tempat bagi diskriminasi, kebencian, dan penghinaan di sini. Jangan menggambarkan negara, wilayah, kelompok etnis, atau sejarahnya dengan cara yang merendahkan.

---

Kami meninjau konten di platform kami. Jika suatu karakter melanggar pedoman ini, kami dapat menghapusnya, membatasi fitur akun, atau mengambil tindakan lain.

## Cara Anda Dapat Membantu

Menemukan karakter atau konten yang mungkin melanggar pedoman ini? Silakan laporkan kepada kami. Setiap laporan membantu menjaga Kivotalk tetap aman.

### Cara Melaporkan:

Buka halaman obrolan karakter tersebut, ketuk ikon “⋯” di kanan atas, lalu pilih “Laporkan”.
`,
} satisfies Namespace<'creatorGuide'>;
