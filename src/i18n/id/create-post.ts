/*
 * Indonesian text for writing, unlocking, changing and deleting posts, and for the comments and
 * replies below them. Slots written as %{...} leave room for counts and prices, and their names
 * must stay as they are in translation.
 */
import type { Namespace } from '../texts';

/**
 * postRulePopup depends on two linked numbers: num1 is how many posts are free each day, and num2
 * is the position of the first paid one. With num1 at 3, num2 has to be 4, or the two sentences
 * contradict each other. The three reply strings share the slot count and need no plural form, as
 * "balasan" reads the same for 1 or 5.
 */
export default {
  unlockPopup: { title: 'Buka Post', content: 'Anda yakin ingin membuka post ini?', button2: 'Buka' },
  changePopup: { title: 'Ganti Post', content: 'Anda yakin ingin mengganti post ini?', button2: 'Ganti' },
  deletePopup: { title: 'Hapus Post', content: 'Anda yakin ingin menghapus post ini?', button2: 'Hapus' },
  welcomeGiftPopup: {
    title: 'Hadiah Selamat Datang',
    content: 'Dapatkan kredit gratis untuk membuka post selama %{days} hari pertama!',
    tips: 'Klaim lagi besok',
    button: 'Lanjutkan',
  },
  postRulePopup: {
    title: 'Publikasikan Postingan',
    content: `
    Setiap akun dapat memublikasikan hingga %{num1} post gratis per hari.

    Mulai post ke-%{num2}, setiap post tambahan memerlukan %{cost1} Heart.
`,
    button2: 'Mengerti',
  },
  commentSorts: [
    { value: 'latest', label: 'Terbaru' },
    { value: 'top', label: 'Teratas' },
  ],
  label1: 'Maaf, jaringan Anda sepertinya tidak stabil.',
  label2: 'Silakan coba publikasikan lagi.',
  pageTitle: 'Post Baru',
  newPostTips: 'Ada postingan baru. Ketuk untuk memperbarui.',
  nonewPostTips: 'Tidak ada postingan baru. Buka yang terkunci dulu.',
  trendingTopic: 'Topik Tren',
  mentionedCharacters: 'Karakter yang Disebut',
  createButton: 'Publikasikan',
  free: 'Gratis',
  replyTo: 'Membalas',
  viewReplies: 'Lihat %{count} balasan',
  hideReplies: 'Sembunyikan %{count} balasan',
  totalReplies: '%{count} balasan',
  replyBtn: 'Balas',
  inputPlaceHolder: 'Ketuk untuk menulis sesuatu...',
  notShowAgain: 'Jangan tampilkan lagi',
} satisfies Namespace<'createPost'>;
