/*
 * Traditional Chinese text for rating a conversation and giving a reason.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '為對話評分' },
  reason: { label: '請輸入原因' },
  submitButton: { label: '送出' },
} satisfies Namespace<'conversation'>;
