/*
 * Holds the Dutch sign-in texts: one button each for Apple, Google and e-mail, a slogan and a
 * failure message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Doorgaan Met Apple' },
  googleButton: { label: 'Doorgaan Met Google' },
  emailButton: { label: 'Doorgaan Met E-mail' },
  label: 'Voel je hart kloppen bij elke chat',
  loginFailed: 'Inloggen mislukt, probeer het later opnieuw',
} satisfies Namespace<'login'>;
