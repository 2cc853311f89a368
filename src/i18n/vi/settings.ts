/*
 * Vietnamese captions for the account settings page. Most name a piece of account or app data,
 * whereas delete names an action, removing the account.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Cài đặt tài khoản' },
  email: { label: 'Địa chỉ email' },
  userId: { label: 'ID người dùng' },
  userName: { label: 'Tên người dùng' },
  delete: { label: 'Xóa tài khoản' },
  version: { label: 'Phiên bản ứng dụng' },
  age: { label: 'Tuổi' },
  genderPreference: { label: 'Giới tính quan tâm' },
} satisfies Namespace<'settings'>;
