/*
 * Gives the Indonesian texts for drawing dream cards, from the introduction and cost confirmation
 * through picking and flipping a card to the history page. Dream types take their `id` from the
 * shared `DREAM_CARD_IDS`, which ties a description to its card by identifier instead of by
 * translated title. This is a real import, evaluated at load time, whereas the type import is
 * erased.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * In `dream_types`, `title` carries an emoji and `pageTitle` is the same name without it, so a
 * renamed dream needs both changed. An entry moved within the array keeps its meaning because its
 * `id` moves with it. The draw price is left open as `%{cost}`, so no amount has to be maintained
 * here.
 */
export default {
  intro_page_popup: {
    title: 'Tangkap Mimpi',
    title2: 'Jenis Mimpi',
    tips1: 'Ketuk "Tangkap Mimpi", pilih kartu, lalu masuki dunia mimpi karaktermu.',
    tips2: 'Ketuk di sini untuk melihat lagi mimpi yang sudah kamu buka.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Mimpi cinta murni',
      pageTitle: 'Mimpi cinta murni',
      desc: 'Mimpi yang lembut dan hangat, saat dua hati saling merasakan debarnya.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Mimpi kenangan',
      pageTitle: 'Mimpi kenangan',
      desc: 'Kembali ke masa lalu, menyusuri momen hangat dan kepingan yang nyaris terlupakan.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Mimpi masa depan',
      pageTitle: 'Mimpi masa depan',
      desc: 'Mimpi yang menuju masa depan—harapan dalam diam atau ramalan yang belum terwujud.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Mimpi petualangan',
      pageTitle: 'Mimpi petualangan',
      desc: 'Mimpi penuh petualangan, melangkah berdampingan di dunia yang berbeda.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Mimpi hasrat',
      pageTitle: 'Mimpi hasrat',
      desc: 'Mimpi yang mesra dan bergelora, saat hasrat terpendam perlahan muncul ke permukaan.',
    },
  ],
  confirm_draw_toast: {
    title: 'Konfirmasi Ambil Kartu',
    content: 'Mengambil kartu memerlukan %{cost} hati. Lanjutkan?',
    tips: 'Jangan tampilkan lagi',
    button: 'Ambil',
  },
  home_title: 'Mimpi',
  home_draw_btn: 'Tangkap Mimpi',
  home_draw_btn_tips: 'Gratis',
  home_history_btn: 'Riwayat Mimpi',
  draw_step_one_tips1: 'Pilih mimpimu',
  draw_step_one_tips2: 'Ketuk kartu untuk menyingkap takdirmu...',
  draw_step_two_tips1: 'Ketuk untuk membalik',
  draw_step_two_tips2: 'Ketuk untuk melanjutkan',
  detail_draw_btn: 'Ambil Lagi',
  history_page_title: 'Riwayat Mimpi',
  detail_page_empty: 'Belum ada mimpi. Coba tangkap satu sekarang!',
  createFaild: 'Gagal',
  tryAgain: 'Ketuk untuk mencoba lagi',
} satisfies Namespace<'dream'>;
