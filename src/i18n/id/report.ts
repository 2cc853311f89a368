/*
 * Indonesian texts for reporting content, with lists of problems and of the parts concerned.
 * Translate `label` but keep the English `value`: "Lainnya" appears in both lists, and only the
 * values `Something else` and `Others` tell those two entries apart.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Laporkan' },
  submitButton: { label: 'Kirim' },
  content: { placeholder: 'Masukkan detail tambahan untuk laporan Anda' },
  surfaceLabel: 'Pilih bagian yang ingin dilaporkan',
  problemLabel: 'Pilih masalah yang ingin dilaporkan',
  problems: [
    { label: 'Konten seksual', value: 'Sexual content' },
    { label: 'Bunuh diri atau melukai diri sendiri', value: 'Suicide or self-harm' },
    { label: 'Keamanan anak', value: 'Child safety' },
    { label: 'Ujaran kebencian dan diskriminasi', value: 'Hate speech and discrimination' },
    { label: 'Lainnya', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Gambar', value: 'Image' },
    { label: 'Nama/Tagline', value: 'Name/Tagline' },
    { label: 'Sapaan', value: 'Greeting' },
    { label: 'Pesan', value: 'Messages' },
    { label: 'Lainnya', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
