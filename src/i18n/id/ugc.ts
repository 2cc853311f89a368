/*
 * Carries the Indonesian texts for creating and editing a character, from field labels and hints
 * to popups, toasts and fill-in templates. The nested groups mirror the sections of the form,
 * while messages about saving, publishing and validation sit beside them at the top level. Most
 * strings are finished text, but the length and empty-field errors contain placeholders that must
 * be filled before display. The template values differ from the rest: they are skeletons for the
 * creator to complete, not just captions to read. The guide in ugc-guide.ts describes the same
 * form and quotes some of these labels.
 */
import type { Namespace } from '../texts';

/**
 * Each entry in a templates list has label1 as its name, label2 as its summary and value as the
 * skeleton; line breaks in value are part of the text. Placeholder names differ between messages:
 * fieldLengthLimit takes propname and length, errorToastLength takes field and length. With field
 * "Nama" and length 20, the latter reads "Nama tidak boleh lebih dari 20 karakter". JavaScript
 * leaves %{...} alone even inside backticks, unlike ${...}, so the marks reach the code that fills
 * them. The avatar popup_content opens with a line break because its text starts on the line after
 * the backtick.
 */
export default {
  pageEditTitle: { label: 'Perbarui Karakter' },
  pageCreateTitle: { label: 'Buat Karakter' },
  basicSettings: {
    label: 'Pengaturan Dasar',
    name: { label: 'Nama', placeholder: 'Masukkan nama karakter' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Pilih hingga 9 gambar untuk avatar; salah satunya dapat dijadikan gambar utama.
Unggah secara berurutan
Rasio 1:1 disarankan
Pastikan gambar yang diunggah tidak melanggar hak cipta siapa pun.`,
    },
    gender: { label: 'Jenis Kelamin' },
    tag: { label: 'Tag', placeholder: '+ Tambah Tag' },
    introduction: {
      label: 'Slogan',
      placeholder:
        'Tulis satu kalimat khas yang menggambarkan jati diri karakter atau momen yang mendebarkan.',
    },
    creator_note: {
      label: 'Catatan Pembuat',
      placeholder: 'Ceritakan sumber inspirasimu, atau model AI yang paling cocok untuk karakter ini.',
    },
    privacySetting: {
      label: 'Pengaturan Privasi',
      tabs: [
        { label: 'Publik', value: 'public' },
        { label: 'Pribadi', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Pengaturan Publik',
      content: `Karakter publik berpeluang dipilih untuk direkomendasikan dan mendapat hadiah 200 pesan.
Jika Anda perlu menghapus atau mengedit karakter yang direkomendasikan, silakan hubungi Kivotalk melalui email.`,
    },
  },
  public_info: {
    label: 'Informasi Publik',
    placeholder: 'Tulis perkenalan yang memikat agar orang lain tahu siapa karakter ini.',
    templates: [
      {
        label1: 'Profil Dasar',
        label2: 'Informasi ringkas dan tag agar pemain langsung mengenal karakter.',
        value: `[Tinggi Badan]:
[Pekerjaan/Identitas]:
[Zodiak]:
[Ciri Fisik]:
[MBTI]:
[Ulang Tahun]:
[Latar Dunia Karakter]:
[Hubungan dengan Pengguna]:`,
      },
      {
        label1: 'Profil Detail',
        label2: 'Dari data dasar hingga ikatan, bangun jiwa karaktermu dari segala sisi.',
        value: `[Umur]:
-Umur Sebenarnya atau Rentang Umur:
-Tahap Kehidupan:

[Pekerjaan/Identitas]:
-Peran Saat Ini:
-Cara Memandang Perannya:

[Tinggi Badan]:
-Ukuran:
-Kesan yang Ditimbulkan:

[Zodiak]:
-Nama Zodiak:
-Sifat dari Zodiaknya:

[Ciri Fisik]:
-Penampilan Keseluruhan:
-Kesan Pertama:
-Ciri Khas:

[MBTI]:
-Tipe:
-Cara Berbicara:

[Ulang Tahun]:
-Tanggal:
-Makna Khusus:

[Latar Dunia Karakter]:
-Dunia atau Zaman:
-Lingkungan Sehari-hari:
-Gaya Hidup:
-Orang di Sekitarnya:

[Hubungan dengan Pengguna]:
-Hubungan Saat Ini:
-Cara Berinteraksi:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Dialog Pembuka',
    backstory: {
      label: 'Latar Belakang',
      placeholder:
        'Gambarkan waktu, tempat, dan perasaan yang membuat pertemuan pertama terasa seru atau menegangkan.',
    },
    first_message: {
      label: 'Pesan Pertama',
      placeholder: 'Tulis kalimat pertama sebagai sang karakter, dengan gaya bicaranya yang khas.',
    },
    status_bar: {
      label: 'Status',
      placeholder: `Tuliskan informasi real-time yang tampil di setiap pesan, misalnya:

Tanggal: YYYY/MM/DD
Pikiran Batin: apa yang sedang dipikirkan karakter
Pakaian: apa yang sedang dikenakan karakter`,
      label1: 'Sebelum Pesan',
      label2: 'Setelah Pesan',
      popup_title: 'Status',
      popup_content: `Status bar memungkinkan AI otomatis menambahkan informasi situasi di akhir (atau awal) setiap pesan agar cerita tetap berkesinambungan.
Anda dapat meminta AI mencatat waktu dalam cerita, rahasia hati karakter, atau pergantian pakaiannya.
Gunakan format "perintah", bukan paragraf, dan sebutkan subjeknya dengan jelas (misalnya Karakter, Pengguna) agar hasilnya konsisten.`,
    },
  },
  advanced_settings: {
    label: 'Pengaturan Lanjutan',
    npc_label2: 'NPC Pendukung',
    npc_btn: 'NPC Baru',
    npc_label3: 'Masukkan nama NPC',
    npc_label4: 'Jelaskan sifat NPC dan hubungannya dengan karakter utama.',
    npc_name: 'Nama NPC',
    npc_content: 'Deskripsi NPC',
    npc_popup_title: 'NPC Pendukung',
    npc_popup_content:
      'NPC adalah karakter pendukung yang penting. Anda dapat menjadikannya sahabat, saingan, pelayan setia, atau pemandu misterius. Dengan sifat yang jelas, interaksi antarkarakter terasa lebih hidup dan konflik emosinya lebih kaya.',
    other_info_label: 'Informasi Lainnya',
    other_info_btn: 'Informasi Baru',
    info_label: 'Informasi',
    other_info_label2: 'Judul kategori yang ingin ditambahkan',
    other_info_label3: 'Tulis informasi lengkapnya di sini.',
    other_info_name: 'Nama Informasi Lainnya',
    other_info_content: 'Isi Informasi Lainnya',
    user_persona_label: 'Persona Pengguna',
    user_persona_placeholder: 'Uraikan bagian ini agar cerita lebih mendalam.',
    user_persona_popup_title: 'Persona Pengguna',
    user_persona_popup_content:
      'Bagian ini menggambarkan pengguna dari sudut pandang karakter. Setelah diisi, karakter akan berinteraksi sesuai gambaran itu. Masukkan kata kunci tentang hubungan, penampilan, atau kepribadian Anda di sini.',
    speaking_style_label: 'Gaya Bicara',
    speaking_style_placeholder:
      'Jelaskan cara karakter berbicara. Contoh: singkat dan dingin di depan umum, tetapi lembut dan jenaka saat berdua dengan pengguna.',
    life_experience_label: 'Pengalaman Hidup',
    life_experience_placeholder:
      'Ceritakan peristiwa penting di masa lalu yang membentuk cara pandang karakter.',
  },
  personality: {
    label: 'Kepribadian',
    placeholder: `Jelaskan cara karakter berpikir, merasa, dan memperlakukan orang lain.
Kepribadian adalah jiwa sebuah karakter!`,
    templates: [
      {
        label1: 'Kepribadian Sederhana',
        label2: 'Berfokus pada sifat utama serta hal yang disukai dan tidak disukai karakter.',
        value: `[Kata Kunci Kepribadian Inti]:

[Ciri Interaksi Emosional]:

[Hal yang Disukai]:

[Hal yang Tidak Disukai]:

[Pesona Kontras]:

[Kebiasaan Tersembunyi]:

[Pemicu Debar Hati]:`,
      },
      {
        label1: 'Kepribadian Detail',
        label2: 'Dari interaksi emosional hingga kebiasaan unik, ciptakan karakter yang memikat.',
        value: `[Kepribadian Inti]:
-Tampak Luar:
-Di Lubuk Hati:
-Perilaku Sehari-hari:

[Ciri Interaksi Emosional]:
-Cara Menunjukkan Perasaan:
-Kebutuhan Batin:
-Seberapa Cepat Akrab:

[Hal yang Disukai]:
-Perilaku:
-Benda:
-Situasi:

[Hal yang Tidak Disukai]:
-Perilaku:
-Benda:
-Situasi:

[Pesona Kontras]:
-Citra yang Ditampilkan:
-Diri yang Sebenarnya:
-Alasan di Balik Kontras:

[Keunikan Tersembunyi]:
-Kebiasaan Pribadi:
-Hanya Terlihat Setelah Akrab:

[Pemicu Debar Hati]:
-Perilaku:
-Kata-kata:
-Situasi:`,
      },
    ],
  },
  button: { gotIt: 'Mengerti' },
  subTitle: { firstMessage: 'Pesan Pertama', publicInfo: 'Informasi Publik' },
  toast: {
    notEmpty: 'Harap isi semua kolom wajib.',
    avatarUploading: 'Avatar sedang diunggah, harap tunggu...',
  },
  publicSetting: {
    public: `Setelah menjadi publik, karakter Anda dapat dilihat dan diajak chat oleh semua orang.
Setelah Anda menghapusnya, pengguna yang pernah mengobrol dengannya tetap dapat melihat riwayat chat dan melanjutkan percakapan.`,
    private: 'Jadikan karakter Anda Publik dan raih 200 hati jika terpilih sebagai rekomendasi.',
  },
  remainToast: {
    title: 'Simpan perubahan?',
    content: 'Ada perubahan yang belum disimpan. Anda yakin ingin keluar?',
    button1: 'Jangan Simpan',
    button2: 'Simpan',
  },
  draftConfirm: { title: 'Simpan sebagai draft?', yes: 'Ya', no: 'Tidak' },
  updateToast: {
    title: 'Perbarui Karakter',
    label1: 'Pembaruan pada karakter publik langsung berlaku bagi semua pengguna.',
    label2:
      'Jika ini Karakter yang Direkomendasikan, perubahan Anda akan ditinjau terlebih dahulu dan baru terlihat oleh pengguna setelah disetujui.',
    button1: 'Mengerti',
  },
  template: 'Template',
  button3: 'Perbarui',
  button4: 'Buat',
  postFailed: 'Layanan sedang bermasalah. Coba lagi nanti.',
  draftSaveSuccess: 'Perubahan Anda telah disimpan.',
  deleteFirstMessageToast: 'Anda tidak dapat menghapus Pesan Pertama.',
  fieldLengthLimit: ' %{propname} tidak boleh lebih dari %{length} karakter',
  errorToast: '%{field} tidak boleh kosong',
  errorToastLength: '%{field} tidak boleh lebih dari %{length} karakter',
  applyBtn: 'Terapkan',
} satisfies Namespace<'ugc'>;
