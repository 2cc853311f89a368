/*
 * Provides the Korean form labels and the missing-field message.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '폼' },
  submitButton: { label: '제출' },
  errorToast1: '필수 항목을 모두 입력해 주세요.',
} satisfies Namespace<'form'>;
