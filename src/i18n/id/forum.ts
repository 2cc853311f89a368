/*
 * Supplies the Indonesian texts for forums: creating and editing one, posting, commenting,
 * refreshing, and the popups that explain what is free and what costs hearts. Heart prices are
 * passed in through `%{cost}` and not written here. The same placeholder name serves different
 * actions, so a caller has to supply the price that belongs to the message it shows. Several
 * popups repeat the same rule in different words, for instance that the first post is free, which
 * means a changed rule has to be followed through the single popups and the longer guide in
 * `forumGuidePopup`.
 */
import type { Namespace } from '../texts';

/**
 * `tabList` pairs a translated `label` with a fixed `value`; translate the former and leave `sent`
 * and `favorite` alone. `createForumPopup.content` stops after "memerlukan", leaving the sentence
 * open for the price to follow. In `viewNotesPopup.content` the number of free views is `%{num}`,
 * but "keempat" (fourth) is fixed wording, which agrees with a value of 3: views one to three are
 * free and the fourth costs hearts. `errorToast1` allows exactly `%{length}` characters, since it
 * says "no more than". The trailing space in `noteAnonymouslySubmitButton` separates it from text
 * placed after it, such as the bracketed tip.
 */
export default {
  tabList: [
    { label: 'Postingan Saya', value: 'sent' },
    { label: 'Favorit', value: 'favorite' },
  ],
  deletePopup: {
    title: 'Anda ingin menghapusnya?',
    content: 'Semua konten di forum ini akan dihapus permanen dan tidak dapat dipulihkan.',
    cancel: 'Tidak',
    confirm: 'Ya',
  },
  createForumPopup: {
    title: 'Buat Postingan Forum',
    content: 'Anda dapat memposting gratis satu kali. Setelah itu, setiap postingan memerlukan',
  },
  reloadNotesPopup: {
    label: 'Perbarui Forum',
    font1: 'Berisi minimal %{num1} postingan baru, masing-masing dengan minimal %{num2} komentar.',
    font2:
      'Perbarui untuk melihat semua postingan yang baru dibuat. Setiap pembaruan memerlukan %{cost} hati.',
    confirm: 'Mengerti',
  },
  viewNotesPopup: {
    title: 'Lihat Postingan Forum',
    content:
      'Anda punya %{num} kesempatan untuk melihat postingan di setiap forum. Mulai kali keempat, Anda memerlukan %{cost} hati.',
    confirm: 'Mengerti',
  },
  afterCreateForumPopup: {
    title: 'Pembuatan Forum',
    confirm: 'Mengerti',
    font1: 'Berisi minimal %{num1} postingan, masing-masing dengan minimal %{num2} komentar.',
    font2: 'Setiap pengguna dapat membuat %{num} forum gratis.',
    font3: 'Setiap forum berikutnya memerlukan %{cost} hati.',
  },
  createForumPostPopup: {
    title: 'Buat Postingan Forum',
    content: 'Postingan pertama Anda gratis. Setiap postingan berikutnya memerlukan %{cost} hati',
  },
  forumGuidePopup: {
    title: 'Panduan Forum',
    button: 'Mengerti',
    ForumThemeSelection: {
      label: 'Pemilihan Tema Forum:',
      font1:
        'Anda dapat membuat tema sendiri atau memilih dari rekomendasi resmi. Jangan lupa pilih persona dan karakter yang akan ikut serta!',
    },
    CreateAForum: {
      label: 'Buat Forum:',
      font1:
        'Lihat semua postingan yang dibuat di forum Anda. Forum pertama gratis, dan setiap forum berikutnya memerlukan %{cost} hati.',
    },
    PostYourOwnThread: {
      label: 'Buat Utas Sendiri:',
      font1: 'Postingan pertama Anda gratis. Setiap postingan berikutnya memerlukan %{cost} hati.',
    },
    RefreshPosts: {
      label: 'Perbarui Postingan:',
      font1:
        'Perbarui untuk melihat semua postingan yang baru dibuat. Setiap pembaruan memerlukan %{cost} hati.',
    },
    LoadMoreComments: {
      label: 'Muat Komentar Lainnya:',
      font1: 'Memerlukan %{cost} hati setiap kali memuat.',
    },
    Comment: { label: 'Komentar:', font1: 'Memerlukan %{cost} hati per komentar.' },
  },
  pageTitle: 'Buat forum baru',
  forumTopicLabel: 'Topik Forum',
  forumTopicPlaceholder: 'Beri forummu nama yang menarik!',
  selectYourIdentityLabel: 'Persona Anda',
  chooseTheRoleToJoinTheForumLabel: 'Karakter yang Ikut Serta',
  detailedDescriptionLabel: 'Deskripsi Lengkap',
  detailedDescriptionPlaceholder:
    'Ceritakan apa saja yang bisa dibahas di sini — kamu juga boleh menambahkan latar dunia atau kisah karakter agar terasa lebih hidup!',
  errorToast1: '%{field} tidak boleh lebih dari %{length} karakter',
  createForumTitle: 'Buat Forum',
  updateForumTitle: 'Ubah Forum',
  deleteBtn: 'Hapus',
  editBtn: 'Edit',
  forumIndexTopic: 'Forum',
  publishForumNoteTitle: 'Posting Forum',
  noteTitlePlaceholder: 'Masukkan judul posting yang lengkap',
  noteContentPlaceholder: 'Masukkan isi posting',
  noteAnonymouslySubmitButton: 'Posting secara anonim ',
  noteAnonymouslySubmitButtonTips:
    '(Jika diaktifkan, pengguna lain tidak dapat mengetahui identitas asli Anda)',
  searchPlaceholder1: 'Cari persona Anda',
  searchTitle1: 'Pilih Identitas',
  searchBtn: 'Konfirmasi',
  searchPlaceholder2: 'Cari karakter',
  searchTitle2: 'Pilih Karakter',
  noteType1: 'Populer',
  noteType2: 'Baru',
  replyBtn: 'Balas',
  me: 'SAYA',
  noteSendInputPlaceholder: 'Tulis komentar yang ramah!',
  noteLoadMoreMessages: 'Muat komentar baru?',
  commitCreateForumBtn: 'Buat',
  commitUpdateForumBtn: 'Perbarui',
  ceateErrorToast1: 'Gagal membuat forum',
  forumMineTitle: 'Milik Saya',
  createNoteErrorToast1: 'Gagal membuat posting forum',
  noForumData: 'Belum ada forum',
  customizeThemeBtn: 'Sesuaikan tema',
  free: 'gratis',
  poll: 'Jajak Pendapat',
  votes: 'suara',
  replying: 'Menunggu balasan',
} satisfies Namespace<'forum'>;
