/*
 * Indonesian text for the first steps of a new user: gender, age, preferred kinds of character and
 * notifications, with error messages for choices left open.
 */
import type { Namespace } from '../texts';

/**
 * The numbers in gender are identifiers and don't follow the list order: Laki-laki is 2, Perempuan
 * is 1, Lainnya is 3. Reorder entries as whole objects, so that no label ends up with another's
 * number. show is the name without the emoji; display repeats label. label3 ends in a space
 * because its sentence goes on in further pieces; trimming it would join two words. The 1-4 range
 * in label10 is fixed text.
 */
export default {
  gender: [
    { label: '👨 Laki-laki', value: 2, show: 'Laki-laki', display: '👨 Laki-laki' },
    { label: '👩 Perempuan', value: 1, show: 'Perempuan', display: '👩 Perempuan' },
    { label: '🤖 Lainnya', value: 3, show: 'Lainnya', display: '🤖 Lainnya' },
  ],
  yourGender: 'Jenis Kelamin Anda',
  yourAge: 'Umur Anda',
  genderIntro:
    'Rekomendasi konten dan aktivitas pengguna di bawah umur akan dibatasi secara ketat; semua konten NSFW atau konten tidak pantas lainnya dilarang.',
  buttonContinue: 'Lanjutkan',
  buttonStart: 'Mulai Sekarang',
  buttonSetting: 'Buka Pengaturan',
  buttonSkip: 'Lewati',
  charaterLove: 'Tipe karakter apa yang Anda minati di Kivotalk?',
  label1: 'Dapatkan Notifikasi',
  label2: 'Aktifkan pengingat di pengaturan agar Anda tidak melewatkan pesan dari bot',
  label3: 'Jelajahi lebih dari ',
  label4: 'karakter yang mungkin',
  label5: 'Anda sukai',
  label10: 'Pilih 1-4 tipe.',
  toastError: 'Silakan pilih jenis kelamin Anda',
  toastErrorInterestGender: 'Silakan pilih jenis kelamin yang Anda minati',
  toastErrorInterestCharacter: 'Silakan pilih tipe karakter yang Anda sukai',
  likes: 'Konten karakter seperti apa yang Anda sukai?',
  likesDescription:
    'Anda dapat memilih lebih dari satu. Kami akan merekomendasikan karakter dengan jenis kelamin yang Anda minati di halaman utama.',
} satisfies Namespace<'boarding'>;
