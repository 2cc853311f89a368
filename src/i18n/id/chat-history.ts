/*
 * Indonesian text for a chat list: section headings, the actions for pinning, unpinning and
 * removing, and an empty state with a button.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'Favorit Saya' },
  seeAll: { label: 'Lihat Semua' },
  recentChats: { label: 'Obrolan Terbaru' },
  remove: { label: 'Hapus' },
  pin: { label: 'Sematkan' },
  unpin: { label: 'Lepaskan' },
  banned: { label: 'Diblokir' },
  empty: { label: 'Anda belum memulai obrolan.', btnTxt: 'Jelajahi' },
} satisfies Namespace<'chatHistory'>;
