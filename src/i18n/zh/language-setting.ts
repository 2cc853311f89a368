/*
 * Supplies the Traditional Chinese texts of the language setting page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '語言設定' },
  submitButton: { label: '確認' },
  languageError: '請選擇語言',
  languageChangeSuccess: '更新成功',
} satisfies Namespace<'languageSetting'>;
