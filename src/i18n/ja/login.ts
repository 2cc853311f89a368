/*
 * Supplies the Japanese sign-in text: three ways to continue, a tagline and a failure message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Appleで続ける' },
  googleButton: { label: 'Googleで続ける' },
  emailButton: { label: 'メールで続ける' },
  label: '話すたびに、ときめきを',
  loginFailed: 'ログインに失敗しました。しばらくしてからもう一度お試しください',
} satisfies Namespace<'login'>;
