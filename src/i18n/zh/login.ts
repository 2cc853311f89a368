/*
 * Supplies the Traditional Chinese texts of the login page and its three sign-in buttons.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: '使用 Apple 繼續' },
  googleButton: { label: '使用 Google 繼續' },
  emailButton: { label: '使用電子郵件繼續' },
  label: '每一次聊天，都怦然心動',
  loginFailed: '登入失敗，請稍後再試',
} satisfies Namespace<'login'>;
