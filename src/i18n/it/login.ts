/*
 * Italian sign-in labels for Apple, Google and email, with a tagline and one general failure
 * message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Continua con Apple' },
  googleButton: { label: 'Continua con Google' },
  emailButton: { label: "Continua con l'email" },
  label: 'Un batticuore a ogni chat',
  loginFailed: 'Accesso non riuscito, riprova più tardi',
} satisfies Namespace<'login'>;
