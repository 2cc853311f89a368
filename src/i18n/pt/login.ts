/*
 * Supplies the Portuguese text for signing in by Apple, Google or email, with one failure message
 * that names no provider and so fits all three.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Continuar com Apple' },
  googleButton: { label: 'Continuar com Google' },
  emailButton: { label: 'Continuar com Email' },
  label: 'Sinta o coração bater a cada conversa',
  loginFailed: 'Falha no login. Tente novamente mais tarde',
} satisfies Namespace<'login'>;
