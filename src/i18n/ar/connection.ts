/*
 * Arabic texts for choosing connections; pageTitle holds the heading, the question below it and a
 * hint on who can see posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'دعوة المزيد من الأصدقاء' },
  suggested: { label: 'مقترح' },
  searchPlaceholder: { label: 'ابحث عن المزيد من الشخصيات' },
  selectAll: { label: 'تحديد الكل' },
  pageTitle: {
    label: 'اتصالاتي',
    label2: 'مع من تريد أن تتواصل؟',
    label3: 'انشر بحرية، وسيتمكن من تختارهم من رؤية منشوراتك والرد عليها.',
  },
  button: { confirm: 'تأكيد' },
} satisfies Namespace<'connection'>;
