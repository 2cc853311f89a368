/*
 * Thai sign-in texts; the top-level `label` is a slogan, while the labels inside the button
 * objects name the sign-in methods.
 */
import type { Namespace } from '../texts';

export default {
  appleButton: { label: 'ดำเนินการต่อด้วย Apple' },
  googleButton: { label: 'ดำเนินการต่อด้วย Google' },
  emailButton: { label: 'ดำเนินการต่อด้วยอีเมล' },
  label: 'สัมผัสจังหวะหัวใจในทุกแชท',
  loginFailed: 'เข้าสู่ระบบไม่สำเร็จ กรุณาลองใหม่ภายหลัง',
} satisfies Namespace<'login'>;
