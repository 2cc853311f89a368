/*
 * Words the language settings page in Korean, including the missing-choice error and success
 * message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '언어 설정' },
  submitButton: { label: '확인' },
  languageError: '언어를 선택해 주세요',
  languageChangeSuccess: '변경되었습니다',
} satisfies Namespace<'languageSetting'>;
