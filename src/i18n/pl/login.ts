/*
 * Polish sign-in texts: three ways to continue (Apple, Google, e-mail), a slogan and a failure
 * message that asks for a later retry.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Kontynuuj z Apple' },
  googleButton: { label: 'Kontynuuj z Google' },
  emailButton: { label: 'Kontynuuj przez e-mail' },
  label: 'Poczuj bicie serca w każdej rozmowie',
  loginFailed: 'Logowanie nie powiodło się, spróbuj ponownie później',
} satisfies Namespace<'login'>;
