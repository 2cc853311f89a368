/*
 * Arabic texts of the chat history page, with its empty state and the outcomes of renaming a
 * title.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'سجل الدردشة' },
  empty: { label: 'لا توجد محادثات هنا', btnTxt: 'ابدأ الدردشة' },
  editTitle: 'تعديل العنوان',
  updateTitleSuccess: 'تم تحديث العنوان',
  updateTitleError: 'تعذر تحديث العنوان',
} satisfies Namespace<'roleChatHistory'>;
