/*
 * Arabic texts for the personas a user creates to represent themselves in chats.
 */
import type { Namespace } from '../texts';

/**
 * The three submit texts say done, create and update, so they are not interchangeable. default
 * labels the persona that is the default, while setDefault is the option that makes it so for all
 * chats.
 */
export default {
  pageTitle: { label: 'شخصيتي' },
  createTitle: { label: 'إنشاء شخصية تمثلك' },
  editTitle: { label: 'تعديل شخصيتي' },
  deleteButton: { label: 'حذف' },
  editButton: { label: 'تعديل' },
  submitButton1: { label: 'تم' },
  submitButton2: { label: 'إنشاء' },
  submitButton3: { label: 'تحديث' },
  name: { label: 'اسمك' },
  gender: { label: 'الجنس' },
  avatar: { label: 'صورة شخصيتك' },
  default: { label: 'افتراضية' },
  prompt: {
    label: 'عني',
    placeholder: 'اكتب كل ما تريد أن تعرفه الشخصية عنك.',
    age: 'العمر',
    appearance: 'المظهر',
    personality: 'الشخصية',
  },
  setDefault: 'افتراضية لجميع المحادثات',
} satisfies Namespace<'persona'>;
