/*
 * Vietnamese sign-in wording: a button label per sign-in method, the tagline and a general failure
 * message.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'Tiếp tục với Apple' },
  googleButton: { label: 'Tiếp tục với Google' },
  emailButton: { label: 'Tiếp tục với Email' },
  label: 'Rung động trong từng cuộc trò chuyện',
  loginFailed: 'Đăng nhập không thành công, vui lòng thử lại sau',
} satisfies Namespace<'login'>;
