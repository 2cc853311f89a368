/*
 * Supplies the Korean sign-in texts, with `satisfies` checking their shape against the `login`
 * namespace.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Apple로 계속' },
  googleButton: { label: 'Google로 계속' },
  emailButton: { label: '이메일로 계속' },
  label: '대화할 때마다 설렘을 느껴 보세요',
  loginFailed: '로그인에 실패했습니다. 잠시 후 다시 시도해 주세요',
} satisfies Namespace<'login'>;
