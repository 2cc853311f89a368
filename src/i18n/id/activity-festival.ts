/*
 * Indonesian text for a Valentine event in which users read interviews with characters, covering
 * the rules, the interview headings and the messages for a running or finished event.
 */
import type { Namespace } from '../texts';

/**
 * The event period and the allowance of one free character are plain words inside rules.content,
 * so they don't follow any setting and need a manual edit when the event changes.
 * interviewInterviewee ends with a colon and interviewee doesn't, so the two aren't
 * interchangeable.
 */
export default {
  rules: {
    title: 'Acara Spesial Hari Valentine',
    content: `Apa kata karakter favoritmu dalam wawancara Valentine — sepuluh pertanyaan yang dijawab langsung dari hati?

1. Periode acara: 13.02 – 25.02. Selama acara berlangsung, setiap pengguna bisa melihat wawancara satu karakter secara gratis.
2. Wawancara yang sudah kamu lihat akan tersimpan. Pilih karakter yang sama untuk melihatnya lagi.
3. Setelah acara berakhir, kamu tidak bisa membuka wawancara baru, tetapi tetap bisa melihat yang sudah dibuka.`,
    button: 'Mengerti',
  },
  pageTitle: 'Wawancara Jalanan Hari Valentine',
  interviewee: 'Narasumber',
  view: 'Lihat',
  activityActive: 'Mengobrollah dengan minimal 1 karakter untuk melihat wawancaranya.',
  activityEnd: 'Acara ini telah berakhir. Nantikan acara berikutnya!',
  interviewTime: 'Waktu Wawancara:',
  interviewLocation: 'Lokasi Wawancara:',
  interviewInterviewee: 'Narasumber:',
  selectCharacter: 'Pilih karakter',
  confirmBtn: 'Konfirmasi',
  afterword: 'Setelah Wawancara',
} satisfies Namespace<'activityFestival'>;
