/*
 * Indonesian texts for choosing a language, including the required-choice error and success
 * message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Pengaturan Bahasa' },
  submitButton: { label: 'Konfirmasi' },
  languageError: 'Bahasa wajib dipilih',
  languageChangeSuccess: 'Berhasil diperbarui',
} satisfies Namespace<'languageSetting'>;
