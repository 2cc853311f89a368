/*
 * Gives the Spanish sign-in captions for Apple, Google and email, with a tagline and a general
 * failure message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Continuar con Apple' },
  googleButton: { label: 'Continuar con Google' },
  emailButton: { label: 'Continuar con correo electrónico' },
  label: 'Siente el latido en cada chat',
  loginFailed: 'No se pudo iniciar sesión. Inténtalo de nuevo más tarde.',
} satisfies Namespace<'login'>;
