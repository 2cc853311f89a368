/*
 * Arabic row labels of the account settings page, each wrapped in an object with a label, as the
 * settings namespace is checked to have.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'إعدادات الحساب' },
  email: { label: 'البريد الإلكتروني' },
  userId: { label: 'معرّف المستخدم' },
  userName: { label: 'اسم المستخدم' },
  delete: { label: 'حذف الحساب' },
  version: { label: 'إصدار التطبيق' },
  age: { label: 'العمر' },
  genderPreference: { label: 'تفضيل الجنس' },
} satisfies Namespace<'settings'>;
