/*
 * Indonesian notice on what changes once a character is recommended, plus a repeat-submission
 * message. `label1` is an unfinished clause that `label2` and `label3` complete, so their order
 * and typed numbering belong together.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: 'Karakter yang Direkomendasikan',
    label1:
      'Demi pengalaman yang stabil dan berkualitas bagi semua pengguna, setelah karakter Anda direkomendasikan',
    label2: '1. Karakter Anda akan dilihat lebih banyak orang',
    label3:
      '2. Anda tidak dapat menghapus karakter atau menjadikannya pribadi, dan semua perubahan berikutnya memerlukan persetujuan editor kami (jangan khawatir, perubahan yang wajar akan disetujui)',
    button1: 'Mengerti',
    button2: 'Batal',
  },
  toastMsg: 'Mohon jangan mengajukan berulang kali',
} satisfies Namespace<'customActivity'>;
