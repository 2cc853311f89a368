/*
 * Words the conversation rating form in Korean.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '대화 평가' },
  reason: { label: '이유를 입력해 주세요' },
  submitButton: { label: '제출' },
} satisfies Namespace<'conversation'>;
