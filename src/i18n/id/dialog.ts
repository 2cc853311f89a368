/*
 * Collects the Indonesian texts of the app's dialogs, one group per dialog, covering chat limits,
 * resets, account deletion, codes, age checks and similar prompts. Groups are independent of each
 * other, and within a group the numbered labels are pieces of one dialog. Some pieces are
 * fragments of a single sentence, so they have to be translated together and shown in the order in
 * which they read. Limits such as 3 histories per character, 7 days before registering again and
 * the age of 18 are written into the sentences, so changing such a rule means editing the text as
 * well.
 */
import type { Namespace } from '../texts';

/**
 * In `chatContext`, `label1` ends with a space and `label3` begins with one, because the three
 * labels join into one sentence around the subscription name; trimming them would glue words
 * together. In `chatBrank`, `label3` opens with the full stop that closes the sentence before it.
 * The 7-day wait appears in both `deleteAccount.label4` and `regsiterLimit.label1`, and the limit
 * of 3 in `chatBrank.label1` and `label4`, so edit each pair together. `giftCode.label1` uses
 * double-brace markers for its links, unlike the `%{...}` form found in other namespaces; keep
 * that form. Key spellings are part of the contract with `Namespace<'dialog'>`.
 */
export default {
  appStore: {
    title: 'Suka dengan Kivotalk?',
    subTitle: 'Pendapat Anda penting bagi kami!',
    giveFeedback: 'Beri Umpan Balik',
    rate5Stars: 'Beri 5 Bintang',
  },
  picker: { button1: 'Batal', button2: 'Konfirmasi' },
  newVersion: { button1: 'Perbarui Sekarang', button2: 'Nanti' },
  chatBrank: {
    title: 'Ingin memulai obrolan baru?',
    label1: 'Riwayat setiap karakter dibatasi 3 entri. Untuk membuka lebih banyak, tingkatkan ke',
    label2: 'langganan Kivotalk Pro dan Ultra',
    label3: '. Ketuk tombol di bawah untuk melihat pilihan langganan.',
    button1: 'Tidak Usah',
    button2: 'Tingkatkan Paket',
    label4: 'Riwayat setiap karakter dibatasi 3 percakapan.',
    button3: 'Mengerti',
  },
  chatContext: {
    title: 'Khusus Pengguna Pro dan Ultra',
    label1: 'Hanya ',
    label2: 'pengguna langganan Kivotalk Pro dan Ultra',
    label3: ' yang dapat menggunakan fitur ini. Ketuk tombol di bawah untuk melihat langganan Anda.',
    button1: 'Tidak Usah',
    button2: 'Tingkatkan Paket',
  },
  chatHistoryDelete: {
    title: 'Hapus Riwayat Obrolan',
    label1:
      'Setelah dihapus, kenangan, afinitas, dan riwayat akan hilang. Anda yakin ingin menghapus pesan-pesan ini?',
    button1: 'Tidak',
    button2: 'Hapus',
  },
  chatSettings: {
    title: 'Panjang Balasan dan Memori',
    label1: 'Panjang Balasan Maksimal',
    label2:
      'Ini adalah batas panjang balasan yang dapat ditulis AI. Dengan batas lebih tinggi, AI dapat bercerita lebih banyak dalam satu pesan.',
    label3: 'Panjang Balasan Maksimal',
    label4:
      'Ini menentukan seberapa banyak percakapan sebelumnya yang diingat AI. Dengan memori lebih besar, AI dapat mengingat pesan yang lebih lama.',
  },
  deleteAccount: {
    title: 'Anda yakin?',
    label1: 'Tindakan ini tidak dapat dibatalkan.',
    label2: 'Anda akan kehilangan semua informasi akun, termasuk karakter, riwayat obrolan, pengikut, dll.',
    label3: 'Untuk mengonfirmasi, masukkan ID Pengguna Anda (dapat disalin di Pengaturan Akun)',
    label4: 'Catatan: Setelah dihapus, akun yang sama tidak dapat didaftarkan lagi selama 7 hari.',
    button1: 'Batal',
    button2: 'Hapus Akun',
    placeholder: 'ID Pengguna Anda',
    errorToast1: 'Silakan masukkan ID Pengguna Anda',
  },
  inviteCode: {
    title: 'Masukkan Kode Undangan',
    label1: 'Masukkan kode undangan yang Anda terima.',
    label2: 'Setiap pengguna hanya dapat diundang satu kali.',
    button1: 'Konfirmasi',
  },
  chatReset: {
    title: 'Reset obrolan',
    label1:
      'Setelah direset, semua kenangan, afinitas, dan riwayat akan dihapus, dan persona Anda kembali ke default. Anda yakin ingin mereset obrolan ini?',
    button1: 'Tidak',
    button2: 'Reset',
  },
  chatModal1: {
    title: 'Hati Anda habis.',
    label1: '',
    label2: 'Masuk besok untuk mendapat hadiah harian gratis, atau beli lagi untuk lanjut chatting.',
    button1: 'Tambah Hati',
    button2: 'Lihat Hadiah Harian',
  },
  chatModal: { title: 'Hati Anda habis 😭', label1: 'Ayo dapatkan hati baru! ✨', button1: 'Tambah Hati' },
  affinity: {
    affinity: '❤️‍🔥Afinitas',
    beta: 'Beta',
    label: 'Kata-kata Anda akan mengubah suasana hati dan kasih sayang karakter kepada Anda',
    chatButton: 'Selesai',
    label2: '❤️Afinitas',
    label3: 'Karakter akan menanggapi kata-kata Anda dengan emoji sesuai suasana hatinya',
    label4: 'Senang bertemu dengan Anda',
  },
  messageEdit: { button1: 'Batal', button2: 'Edit' },
  mentionPopup: {
    button: 'Konfirmasi',
    label1: 'Siapa yang ingin Anda @?',
    label2: 'Karakter yang Anda @ pasti akan membalas postingan Anda.',
  },
  checkAgeModal: {
    button: 'Konfirmasi',
    title11: 'Pemberitahuan Konten',
    label11:
      'Sebagian konten mungkin eksplisit dan hanya untuk orang dewasa. Konten tersebut tidak sesuai bagi siapa pun yang berusia di bawah 18 tahun.',
    title22: 'Pemberitahuan Konten Terbatas',
    label22: 'Sebagian fitur dan konten tidak tersedia bagi Anda karena batasan usia.',
    label33: 'Ini membantu kami melindungi pengguna di bawah 18 tahun.',
    label44: 'Saya sudah berusia 18 tahun atau lebih',
    label55: 'Dengan melanjutkan, Anda menyetujui',
    label66: 'Ketentuan Layanan Kivotalk ',
    label77: 'Tidak, saya sudah berusia 18 tahun atau lebih',
    label88: '(EULA) ',
  },
  regsiterLimit: {
    title: 'Tips Pendaftaran',
    label1: 'Akun Anda sebelumnya telah dihapus. Harap tunggu 7 hari sebelum mendaftar lagi.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Masukkan Kode Hadiah',
    label1:
      'Masukkan kode hadiah yang Anda terima. Ikuti kami di {{link_discord}} atau {{link_x}} untuk mendapatkan kode lainnya.',
    label2: 'Setiap kode hadiah hanya dapat ditukarkan satu kali per pengguna.',
    button1: 'Konfirmasi',
  },
} satisfies Namespace<'dialog'>;
