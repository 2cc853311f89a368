/*
 * Provides the Indonesian texts for a character's diary page: unlocking, the three kinds of diary,
 * the rules and the status messages. The rules are prose only, so the amounts and times in them
 * must be kept in step with the behaviour they describe. The placeholders `%{MYCODE}` and
 * `%{char}` are separate names and cannot be swapped.
 */
import type { Namespace } from '../texts';

/**
 * The three `diaryConfig` titles match the stages Suka, Kekasih and Pasangan named in
 * `content_31`. The free diary needs more than 5 messages on the previous day, so 5 do not qualify
 * and 6 do. With 12 messages to one character and 8 to another, the first gets the free diary; if
 * that one was already paid for, it passes to the second. The price of 20 hearts is typed in both
 * `content_21` and `content_51`, so change both together.
 */
export default {
  pageTitle: { title: 'Diari %{MYCODE}' },
  button: { label: 'Mulai Mengobrol' },
  unlockDiary: {
    title: 'Buka Diari',
    content: 'Anda yakin ingin membuka diari pada tanggal ini?',
    button: 'Buka',
  },
  diaryConfig: {
    crush: 'Diari %{char}——The Unspoken HeartBeat',
    lover: 'Diari %{char}——A Paired Heartbeat',
    partner: 'Diari %{char}——Days Woven Together',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Diari terkunci',
      label: 'Muncul dari obrolan sehari-hari, tetapi harus dibuka dulu sebelum bisa kamu baca.',
    },
    { id: 2, title: 'Diari biasa', label: 'Diperoleh dari obrolan sehari-hari dan bisa langsung kamu baca.' },
    { id: 3, title: 'Diari spesial', label: 'Diari langka yang terbuka saat tingkat kasih sayangmu naik.' },
  ],
  diaryRules: {
    title: 'Aturan Diari',
    label_11: '1. Aturan Pembuatan Diari',
    content_11: `Setiap hari kamu mendapat satu diari gratis, ditulis oleh karakter yang kamu kirimi lebih dari 5 pesan sehari sebelumnya.
- Waktu: Diari ditulis setiap hari antara pukul 10.00 dan 12.00. Kami akan memberitahumu saat diari sudah siap.
- Urutan: Karakter yang paling banyak kamu kirimi pesan didahulukan.`,
    label_21: '2. Cara Membuka Diari',
    content_21: `- Cara: Pilih tanggal yang terkunci di kalender, lalu buka diarinya dengan 20 hati.
- Syarat: Kamu mengirim minimal 1 pesan ke karakter itu sehari sebelum tanggal tersebut.
- Batas waktu: Tidak ada. Kamu bisa membuka diarinya kapan saja.`,
    label_31: '3. Diari Spesial',
    content_31:
      'Diari spesial muncul seiring makin dalamnya hubunganmu dengan karakter. Ada tiga tahap: Suka → Kekasih → Pasangan. Teruslah mengobrol untuk mencapai tahap berikutnya!',
    label_41: '4. Diari Spesial dan Diari Biasa',
    content_41: `- Hari yang sama: Jika ada diari spesial, diari itu menggantikan diari biasa pada hari tersebut.
- Sudah dibuka: Meski sudah membuka diari biasa, kamu tetap bisa mendapat diari spesial.`,
    label_51: '5. Diari Gratis dan Diari Berbayar',
    content_51: `- Karakter berikutnya: Jika kamu sudah membayar untuk membuka diari karakter pertama, diari gratis beralih ke karakter dengan pesan terbanyak kedua, dan seterusnya.
- Tanpa diari gratis: Jika kamu sudah membayar untuk membuka diari semua karakter tersebut, tidak ada diari gratis pada hari itu.
- Diari tambahan: Setelah satu diari gratis, setiap diari berikutnya memerlukan 20 hati.`,
  },
  nodiary: '%{MYCODE} tidak menulis diari hari ini.',
  congratulations: 'Selamat!',
  check: 'Lihat',
  diaryUnlocked: 'Diari terbuka.',
  diaryLockedFaild: 'Diari gagal dibuka. Silakan coba lagi.',
  typeDiary: 'Jenis Diari',
  specialDiaryTips: 'Ada diari spesial yang saya tinggalkan untuk Anda.',
} satisfies Namespace<'diaryDetail'>;
