/*
 * Arabic texts of a creator's page, with the dialog that confirms blocking and the notice for a
 * banned user.
 */
import type { Namespace } from '../texts';

/**
 * In the block dialog button1 cancels and button2 agrees, so swapping their texts would reverse
 * what the user reads.
 */
export default {
  pageTitle: { label: 'المنشئ' },
  follower: { label: 'المتابعون' },
  tabs: [{ label: 'شخصيات', value: 'role-created' }],
  block: {
    label: 'حظر',
    title: 'هل تريد حظر هذا المستخدم؟',
    content: 'هل تريد بالتأكيد حظر هذا المستخدم؟ لن ترى بعد الآن أي محتوى من إنشائه.',
    button1: 'إلغاء',
    button2: 'نعم',
  },
  userBanned: 'تم حظر هذا المستخدم نهائيًا بسبب إنشاء شخصية تخالف إرشادات المجتمع.',
  showBtn: 'عرض',
  hideBtn: 'إخفاء',
} satisfies Namespace<'user'>;
