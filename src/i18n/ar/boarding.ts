/*
 * Arabic texts of the first steps for a new user: gender, age, notifications and favourite kinds
 * of characters.
 */
import type { Namespace } from '../texts';

/**
 * Gender values do not follow the list order: male is 2, female 1, other 3, so they must not be
 * derived from the index. label3 ends in a space that separates it from what is joined to it. The
 * 1-4 in label10 is plain text, not a placeholder.
 */
export default {
  gender: [
    { label: '👨 ذكر', value: 2, show: 'ذكر', display: '👨 ذكر' },
    { label: '👩 أنثى', value: 1, show: 'أنثى', display: '👩 أنثى' },
    { label: '🤖 أخرى', value: 3, show: 'أخرى', display: '🤖 أخرى' },
  ],
  yourGender: 'جنسك',
  yourAge: 'عمرك',
  genderIntro:
    'تُفرض قيود صارمة على المحتوى المقترح للقاصرين وعلى نشاطهم؛ ويُحظر عليهم محتوى البالغين وأي محتوى آخر غير لائق.',
  buttonContinue: 'متابعة',
  buttonStart: 'ابدأ الآن',
  buttonSetting: 'فتح الإعدادات',
  buttonSkip: 'تخطي',
  charaterLove: 'ما أنواع الشخصيات التي تهمك على Kivotalk؟',
  label1: 'ابق على اطلاع',
  label2: 'فعّل التنبيهات في الإعدادات حتى لا تفوتك رسائل الشخصيات',
  label3: 'استكشف أكثر من ',
  label4: 'من الشخصيات التي قد',
  label5: 'تنال إعجابك',
  label10: 'اختر 1-4 أنواع.',
  toastError: 'يرجى تحديد جنسك',
  toastErrorInterestGender: 'يرجى تحديد الجنس الذي يهمك',
  toastErrorInterestCharacter: 'يرجى اختيار أنواع الشخصيات التي تعجبك',
  likes: 'أي نوع من الشخصيات تفضل؟',
  likesDescription: 'يمكنك تحديد أكثر من خيار. سنقترح عليك في الصفحة الرئيسية شخصيات من الجنس الذي يهمك.',
} satisfies Namespace<'boarding'>;
