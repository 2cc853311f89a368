/*
 * Thai row labels for the account settings; `delete` names the removal of the whole account, not
 * of one entry.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'การตั้งค่าบัญชี' },
  email: { label: 'ที่อยู่อีเมล' },
  userId: { label: 'รหัสผู้ใช้' },
  userName: { label: 'ชื่อผู้ใช้' },
  delete: { label: 'ลบบัญชี' },
  version: { label: 'เวอร์ชันแอป' },
  age: { label: 'อายุ' },
  genderPreference: { label: 'เพศที่สนใจ' },
} satisfies Namespace<'settings'>;
