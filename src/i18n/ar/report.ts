/*
 * Arabic texts of the report form, with the choices for what is wrong and for which part is being
 * reported.
 */
import type { Namespace } from '../texts';

/**
 * Only label is translated. Each value stays in English as the code of its choice, and the
 * catalogue test skips it, so 'Suicide or self-harm' does not count as a sentence left
 * untranslated.
 */
export default {
  pageTitle: { label: 'إبلاغ' },
  submitButton: { label: 'إرسال' },
  content: { placeholder: 'أضف مزيدًا من التفاصيل إلى بلاغك' },
  surfaceLabel: 'اختر الجزء الذي تريد الإبلاغ عنه',
  problemLabel: 'اختر المشكلة التي تريد الإبلاغ عنها',
  problems: [
    { label: 'محتوى جنسي', value: 'Sexual content' },
    { label: 'الانتحار أو إيذاء النفس', value: 'Suicide or self-harm' },
    { label: 'سلامة الأطفال', value: 'Child safety' },
    { label: 'الكراهية والتمييز', value: 'Hate speech and discrimination' },
    { label: 'شيء آخر', value: 'Something else' },
  ],
  surfaces: [
    { label: 'صورة', value: 'Image' },
    { label: 'اسم/شعار', value: 'Name/Tagline' },
    { label: 'تحية', value: 'Greeting' },
    { label: 'الرسائل', value: 'Messages' },
    { label: 'أخرى', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
