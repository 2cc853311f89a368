/*
 * Labels the Apple, Google and e-mail sign-in buttons in Russian, and adds a slogan and a message
 * for a failed login.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Продолжить с Apple' },
  googleButton: { label: 'Продолжить с Google' },
  emailButton: { label: 'Продолжить по электронной почте' },
  label: 'Пусть сердце бьется чаще в каждом чате',
  loginFailed: 'Не удалось войти. Попробуйте позже',
} satisfies Namespace<'login'>;
