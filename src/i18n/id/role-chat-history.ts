/*
 * Indonesian texts for the chat history page, including its empty state and the results of
 * renaming a title.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Riwayat Obrolan' },
  empty: { label: 'Belum ada data di sini', btnTxt: 'Mulai Mengobrol' },
  editTitle: 'Edit Judul',
  updateTitleSuccess: 'Judul berhasil diperbarui',
  updateTitleError: 'Gagal memperbarui judul',
} satisfies Namespace<'roleChatHistory'>;
