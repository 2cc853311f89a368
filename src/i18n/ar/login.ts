/*
 * Arabic texts of the sign-in screen: three ways to continue, a slogan and the message for a
 * failed attempt.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'المتابعة باستخدام Apple' },
  googleButton: { label: 'المتابعة باستخدام Google' },
  emailButton: { label: 'المتابعة باستخدام البريد الإلكتروني' },
  label: 'اشعر بنبض القلب في كل دردشة',
  loginFailed: 'تعذر تسجيل الدخول، يرجى المحاولة لاحقًا',
} satisfies Namespace<'login'>;
