/*
 * Arabic texts of the chat list, its row actions and its empty state, which alone also carries a
 * button text.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'مفضلتي' },
  seeAll: { label: 'عرض الكل' },
  recentChats: { label: 'المحادثات الأخيرة' },
  remove: { label: 'إزالة' },
  pin: { label: 'تثبيت' },
  unpin: { label: 'إلغاء التثبيت' },
  banned: { label: 'محظور' },
  empty: { label: 'لم تبدأ أي دردشة بعد.', btnTxt: 'استكشف الشخصيات' },
} satisfies Namespace<'chatHistory'>;
