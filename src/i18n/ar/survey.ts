/*
 * Arabic texts of the feedback form, with its fields, its two sets of choices and the error for
 * missing input.
 */
import type { Namespace } from '../texts';

/**
 * In tabs and tab2s the label may change freely, emoji included, but value is the code of the
 * choice and has to stay the same in every language.
 */
export default {
  pageTitle: { label: 'التعليقات' },
  info: { label: 'معلومات التواصل معك' },
  submitButton: { label: 'إرسال' },
  attachment: { label: 'المرفقات' },
  reason: { label: 'ماذا تود أن تقول لنا؟', placeholder: 'اكتب ملاحظاتك هنا، فرأيك يعني لنا الكثير! 🌟' },
  feedback: {
    label: 'هل تحتاج إلى رد من Kivotalk؟',
    placeholder: 'كيف نتواصل معك (ديسكورد/البريد الإلكتروني/غير ذلك)',
  },
  tabs: [
    { label: 'نعم', value: 'yes' },
    { label: 'لا', value: 'no' },
  ],
  tab2s: [
    { label: '🐛الأخطاء', value: 'bugs' },
    { label: '🙋الاقتراحات', value: 'suggestion' },
    { label: 'أخرى', value: 'others' },
    { label: 'اشتراك', value: 'subscription' },
  ],
  errorToast1: 'يرجى ملء جميع الحقول المطلوبة.',
} satisfies Namespace<'survey'>;
