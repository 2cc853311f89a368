/*
 * Arabic texts of the profile form and of the results of entering a gift code.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength asks for fewer than %{length} characters: filled with 20, it tells the user that
 * 19 is the most.
 */
export default {
  pageTitle: { label: 'الملف الشخصي' },
  avatar: { label: 'الصورة الرمزية' },
  gender: { label: 'بأي ضمير تحب أن يشار إليك؟' },
  submitButton: { label: 'حفظ' },
  nickname: { label: 'الاسم المستعار', placeholder: 'اسمك' },
  introduction: { label: 'النبذة', placeholder: 'ستظهر هذه النبذة في ملفك الشخصي.' },
  giftCode: {
    invalidCodeError: 'الرمز غير صالح.',
    alreadyUsedError: 'سبق استخدام هذا الرمز.',
    expiredError: 'انتهت صلاحية الرمز.',
    limitError: 'بلغ الرمز الحد الأقصى لمرات الاستخدام.',
    successToast: 'تم استخدام الرمز بنجاح.',
  },
  fieldMaxLength: 'يجب أن يقل طول %{field} عن %{length} من الأحرف.',
} satisfies Namespace<'editProfile'>;
