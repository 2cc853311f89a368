/*
 * Arabic texts for writing, unlocking and deleting posts and for their comments. Names in %{...}
 * are placeholders for values filled in at run time, so a translation may move them but must keep
 * their spelling.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, num1 is the number of free posts a day and num2 the first paid one, so the
 * sentence only holds when num2 is num1 + 1: 3 free posts go with number 4. Its template literal
 * also starts and ends with a line break and keeps its indentation.
 */
export default {
  unlockPopup: { title: 'فك قفل المنشور', content: 'هل تريد بالتأكيد فك قفل هذا المنشور؟', button2: 'فتح' },
  changePopup: { title: 'تغيير المنشور', content: 'هل تريد بالتأكيد تغيير هذا المنشور؟', button2: 'تغيير' },
  deletePopup: { title: 'حذف المنشور', content: 'هل تريد بالتأكيد حذف هذا المنشور؟', button2: 'حذف' },
  welcomeGiftPopup: {
    title: 'هدية المرحبة',
    content: 'احصل على رصيد مجاني لفك قفل المنشورات خلال أول %{days} أيام!',
    tips: 'استلم المزيد غدًا',
    button: 'متابعة',
  },
  postRulePopup: {
    title: 'نشر المنشور',
    content: `
    يمكن لكل حساب نشر ما يصل إلى %{num1} منشورات مجانًا كل يوم.

    بدءًا من المنشور رقم %{num2}، يكلف كل منشور إضافي %{cost1} قلوب.
`,
    button2: 'فهمت',
  },
  commentSorts: [
    { value: 'latest', label: 'الأحدث' },
    { value: 'top', label: 'الأعلى تقييمًا' },
  ],
  label1: 'عذرًا، يبدو أن اتصالك بالشبكة غير مستقر.',
  label2: 'يرجى محاولة النشر مرة أخرى.',
  pageTitle: 'منشور جديد',
  newPostTips: 'منشورات جديدة. اضغط للتحديث.',
  nonewPostTips: 'لا منشورات جديدة. فك القفل أولًا.',
  trendingTopic: 'المواضيع الرائجة',
  mentionedCharacters: 'الشخصيات المشار إليها',
  createButton: 'نشر',
  free: 'مجاني',
  replyTo: 'ردًا على',
  viewReplies: 'عرض %{count} من الردود',
  hideReplies: 'إخفاء %{count} من الردود',
  totalReplies: '%{count} من الردود',
  replyBtn: 'رد',
  inputPlaceHolder: 'اضغط هنا لتكتب شيئًا...',
  notShowAgain: 'عدم الإظهار مرة أخرى',
} satisfies Namespace<'createPost'>;
