/*
 * Thai texts for choosing the language, with messages for no choice and for success.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'การตั้งค่าภาษา' },
  submitButton: { label: 'ยืนยัน' },
  languageError: 'กรุณาเลือกภาษา',
  languageChangeSuccess: 'อัปเดตสำเร็จ',
} satisfies Namespace<'languageSetting'>;
