/*
 * Thai texts for rating a conversation and giving the reason for it.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ให้คะแนนการสนทนา' },
  reason: { label: 'กรอกเหตุผลของคุณ' },
  submitButton: { label: 'ส่ง' },
} satisfies Namespace<'conversation'>;
