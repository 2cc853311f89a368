/*
 * Indonesian texts for a creator's profile, including the block confirmation and the notice for a
 * banned user. The tab list has a single entry, whose value role-created must stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Kreator' },
  follower: { label: 'Pengikut' },
  tabs: [{ label: 'karakter', value: 'role-created' }],
  block: {
    label: 'Blokir',
    title: 'Blokir Pengguna Ini?',
    content:
      'Anda yakin ingin memblokir pengguna ini? Anda tidak akan melihat lagi konten apa pun yang dibuatnya.',
    button1: 'Batal',
    button2: 'Ya',
  },
  userBanned:
    'Pengguna ini telah diblokir permanen karena membuat karakter yang melanggar pedoman komunitas.',
  showBtn: 'Tampilkan',
  hideBtn: 'Sembunyikan',
} satisfies Namespace<'user'>;
