/*
 * Arabic texts of the drafts page and of the toast for a full draft list.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is typed into label1, so a different limit needs a new text here.
 */
export default {
  pageTitle: { label: 'المسودات' },
  empty: { label: 'لا توجد مسودات بعد' },
  delete: { confirm: 'هل تريد حذف هذه المسودة؟', yes: 'نعم', no: 'لا' },
  draftToast: {
    title: 'بلغت حد المسودات',
    label1: 'لقد بلغت الحد الأقصى، وهو 30 مسودة.',
    label2: 'لحفظ هذه المسودة الجديدة، يرجى حذف مسودة أو أكثر من مسوداتك.',
    button2: 'إغلاق',
    button1: 'إلى المسودات',
  },
} satisfies Namespace<'roleDrafts'>;
