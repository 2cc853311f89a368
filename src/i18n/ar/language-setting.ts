/*
 * Arabic texts for changing the language, with the error for no choice and the success message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'إعدادات اللغة' },
  submitButton: { label: 'تأكيد' },
  languageError: 'يرجى اختيار لغة',
  languageChangeSuccess: 'تم التحديث بنجاح',
} satisfies Namespace<'languageSetting'>;
