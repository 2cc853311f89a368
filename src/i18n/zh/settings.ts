/*
 * Supplies the Traditional Chinese row labels of the account settings page, from email address to
 * app version.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '帳戶設定' },
  email: { label: '電子郵件地址' },
  userId: { label: '使用者 ID' },
  userName: { label: '使用者名稱' },
  delete: { label: '刪除帳戶' },
  version: { label: '應用程式版本' },
  age: { label: '年齡' },
  genderPreference: { label: '性別偏好' },
} satisfies Namespace<'settings'>;
