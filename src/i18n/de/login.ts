/*
 * Provides the German sign-in texts: one button each for Apple, Google and e-mail, a slogan and
 * the failure message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Weiter mit Apple' },
  googleButton: { label: 'Weiter mit Google' },
  emailButton: { label: 'Weiter mit E-Mail' },
  label: 'Herzklopfen bei jedem Chat',
  loginFailed: 'Anmeldung fehlgeschlagen. Bitte versuchen Sie es später erneut',
} satisfies Namespace<'login'>;
