/*
 * Arabic title and empty-list text of the message assistant.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'مساعد الرسائل' },
  empty: { label: 'لا توجد تعليقات هنا' },
} satisfies Namespace<'assistant'>;
