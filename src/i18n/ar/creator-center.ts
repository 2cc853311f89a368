/*
 * Arabic texts of the creators' page; num1 in showCreator is the least number of public characters
 * needed for the weekly report.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'مركز المبدعين',
  followers: 'المتابعون',
  characters: 'الشخصيات',
  chat: 'المحادثات',
  showCreator:
    'بعد إنشاء %{num1} شخصيات عامة على الأقل، سيصدر التقرير الأسبوعي بدءًا من الفترة الإحصائية التالية',
  overview: 'نظرة عامة',
  more: 'المزيد',
  create: 'إنشاء',
  draft: 'مسودة',
  community: 'المجتمع',
} satisfies Namespace<'creatorCenter'>;
