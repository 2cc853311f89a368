/*
 * Supplies the Japanese text for changing the language, including the missing-choice error and
 * success message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '言語設定' },
  submitButton: { label: '確認' },
  languageError: '言語を選択してください',
  languageChangeSuccess: '更新しました',
} satisfies Namespace<'languageSetting'>;
