/*
 * Contains the Indonesian feedback form texts: field labels, placeholders, choices and the error
 * for missing required fields.
 */
import type { Namespace } from '../texts';

/**
 * The tabs entries answer the yes/no question in feedback.label, while tab2s sorts the message by
 * topic. Translate labels freely, but keep values such as bugs.
 */
export default {
  pageTitle: { label: 'Umpan Balik' },
  info: { label: 'Informasi kontak Anda' },
  submitButton: { label: 'Kirim' },
  attachment: { label: 'Lampiran' },
  reason: {
    label: 'Apa yang ingin Anda sampaikan kepada kami?',
    placeholder: 'Tulis umpan balik Anda di sini - masukan Anda sangat berarti bagi kami! 🌟',
  },
  feedback: {
    label: 'Apakah Anda memerlukan balasan dari Kivotalk?',
    placeholder: 'Cara menghubungi Anda (discord/email/lainnya)',
  },
  tabs: [
    { label: 'Ya', value: 'yes' },
    { label: 'Tidak', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bug', value: 'bugs' },
    { label: '🙋Saran', value: 'suggestion' },
    { label: 'Lainnya', value: 'others' },
    { label: 'Langganan', value: 'subscription' },
  ],
  errorToast1: 'Harap isi semua kolom wajib.',
} satisfies Namespace<'survey'>;
