/*
 * Arabic texts of the form that rates a conversation.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'تقييم المحادثة' },
  reason: { label: 'اكتب أسبابك' },
  submitButton: { label: 'إرسال' },
} satisfies Namespace<'conversation'>;
