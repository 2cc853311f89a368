/*
 * Indonesian login texts: three sign-in buttons, a tagline and one general failure message asking
 * to retry later.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Lanjutkan dengan Apple' },
  googleButton: { label: 'Lanjutkan dengan Google' },
  emailButton: { label: 'Lanjutkan dengan Email' },
  label: 'Rasakan debar di setiap obrolan',
  loginFailed: 'Gagal masuk, silakan coba lagi nanti',
} satisfies Namespace<'login'>;
