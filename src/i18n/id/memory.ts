/*
 * Holds the Indonesian texts for a character's memories: listing, editing, marking as important,
 * buying slots and deleting. Two popup variants explain the allowance, one by affinity level and
 * one with a flat number of free slots. Filter and menu entries pair a translated label with a
 * fixed `value`.
 */
import type { Namespace } from '../texts';

/**
 * `%{MYCODE}` changes meaning from message to message: it stands for the character in
 * `buyMemoryToast`, the price in `popupConfigB.label3` and the maximum length in
 * `formFieldLength`. `inputPlaceHolder` uses it twice, so both places receive the same name. In
 * `popupConfigB.options` the numbers are memory counts per affinity level, rising by 3 from 3 to
 * 15; a character at Teman, for example, has 6.
 */
export default {
  pageTitle: { label: 'Memori' },
  empty: {
    label: 'Karakter ini belum punya memori. \nKetuk + untuk menambahkannya atau mulailah mengobrol.',
  },
  options: [
    { label: 'Semua', value: 'all' },
    { label: 'Penting', value: 'important' },
  ],
  popover: [
    { label: 'Edit', value: 'edit' },
    { label: 'Hapus', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Anda ingin membeli slot memori baru? Memori baru ini hanya berlaku untuk %{MYCODE}.',
    button: 'Ya',
  },
  remainToast: {
    label1: 'Memori yang baru Anda edit tidak akan disimpan. Anda ingin keluar? ',
    button1: 'Ya',
    button2: 'Batal',
  },
  deleteToast: {
    label: 'Memori %{MYCODE} ini akan dihapus. Anda ingin menghapusnya? ',
    button1: 'Ya',
    button2: 'Batal',
  },
  popupConfigB: {
    title: 'Memori',
    label1: '1. Memori berasal dari obrolan Anda. Anda dapat mengeditnya dan menambahkan yang baru.',
    label2: '2. Jumlah memori bergantung pada tingkat afinitas Anda dengan karakter:',
    label3: '3. Anda dapat membeli memori baru seharga %{MYCODE} hati.',
    button: 'Mengerti',
    options: [
      { label: '🙂 Dikenal', value: 3 },
      { label: '🧑‍🤝‍🧑 Teman', value: 6 },
      { label: '💓 Suka', value: 9 },
      { label: '🌹 Kekasih', value: 12 },
      { label: '💍 Pasangan', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Memori',
    label1: '1. Memori berasal dari obrolan Anda. Anda dapat mengeditnya dan menambahkan yang baru.',
    label2:
      '2. Setiap karakter punya %{memSlot} memori gratis. Anda dapat membeli memori baru seharga %{memoryCost} hati.',
    button: 'Mengerti',
  },
  addToImportant: 'Tandai Penting',
  removeFromImportant: 'Hapus Tanda Penting',
  inputPlaceHolder:
    'Tambahkan apa saja yang Anda ingin %{MYCODE} ingat. Isi yang terlalu rinci dan rumit mungkin sulit dipahami %{MYCODE}.',
  createTitle: 'Buat memori',
  editTitle: 'Edit memori',
  formButton: 'Selesai',
  formFieldLength: 'Panjang memori maksimal %{MYCODE} karakter',
  memoryFullToast: 'Memori penuh. Memori baru tidak akan dicatat. Silakan edit atau beli memori baru.',
  remainingMemory: 'Memori',
} satisfies Namespace<'memory'>;
