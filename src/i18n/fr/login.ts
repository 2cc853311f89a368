/*
 * Provides the French sign-in text: one button label per method, a slogan and a general failure
 * message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Continuer avec Apple' },
  googleButton: { label: 'Continuer avec Google' },
  emailButton: { label: 'Continuer par e-mail' },
  label: 'Sentez votre cœur battre à chaque chat',
  loginFailed: 'Échec de la connexion. Veuillez réessayer plus tard.',
} satisfies Namespace<'login'>;
