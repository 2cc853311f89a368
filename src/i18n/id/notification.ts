/*
 * Provides the Indonesian texts for notifications, their category tabs and the reward messages for
 * recommended characters and approved posts. Reward texts come in `before` and `after` parts, with
 * a separate popup for the claimed state.
 */
import type { Namespace } from '../texts';

/**
 * Both popup `label` strings start with a space and in mid-sentence because the reward is named in
 * front of them; removing the space would join the words. Tab `value` strings are capitalised
 * identifiers, so `All` must not become `all` or be translated.
 */
export default {
  pageTitle: { label: 'Notifikasi' },
  empty: { label: 'Belum ada notifikasi di sini' },
  tabs: [
    { label: 'Semua', value: 'All' },
    { label: 'Favorit', value: 'Favorites' },
    { label: 'Pengikut', value: 'Followers' },
    { label: 'Sistem', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Selamat! Karakter Anda terpilih untuk direkomendasikan!',
      after:
        'Terima kasih banyak telah membuat karakter sekeren ini. Kami sangat menyukai kepribadian dan vibes-nya, dan kami yakin pengguna lain juga akan suka!',
      popup: {
        title: 'Hadiah Diklaim',
        label: ` telah ditambahkan ke akun Anda.
Terima kasih atas kreativitas Anda — semoga Anda terus membuat lebih banyak karakter yang luar biasa!`,
      },
    },
    share_post: {
      before: 'Selamat! Postingan yang Anda ajukan telah disetujui!',
      after: '',
      popup: {
        title: 'Hadiah Diklaim',
        label: ` telah ditambahkan ke akun Anda.
Terima kasih atas kreativitas Anda — semoga Anda terus membuat lebih banyak postingan yang luar biasa!`,
      },
    },
    name: 'Nama',
    reward: 'Hadiah',
    views: 'Tayangan',
    link: 'Tautan',
    discord: { label1: 'Mengobrol dengan pengembang Kivotalk', label2: 'Gabung ke Discord Kami' },
    btn: { claimed: 'Diklaim', claimReward: 'Klaim Hadiah', gotIt: 'Mengerti' },
  },
  viewDetails: 'Lihat Detail',
} satisfies Namespace<'notification'>;
