/*
 * Indonesian texts for character drafts; the limit of 30 is typed into `draftToast.label1`, so a
 * changed limit needs this sentence updated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Draf' },
  empty: { label: 'Belum ada draf' },
  delete: { confirm: 'Hapus draf ini?', yes: 'Ya', no: 'Tidak' },
  draftToast: {
    title: 'Batas Draf Tercapai',
    label1: 'Anda telah mencapai batas maksimal 30 draf.',
    label2: 'Untuk menyimpan draf baru ini, hapus setidaknya satu draf yang ada.',
    button2: 'Tutup',
    button1: 'Lihat Draf',
  },
} satisfies Namespace<'roleDrafts'>;
