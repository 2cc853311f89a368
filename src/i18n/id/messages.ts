/*
 * Indonesian tab labels for store and rewards, plus the ad-watching messages; the tabs' `value`
 * strings stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Toko', value: 'store' },
    { label: 'Hadiah', value: 'reward' },
  ],
  noAds: 'Maaf, belum ada iklan untuk ditonton saat ini',
  reward: { success: 'Terima kasih sudah menonton! Hati telah ditambahkan ke akun Anda.' },
} satisfies Namespace<'messages'>;
