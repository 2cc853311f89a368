/*
 * Names the rows of the account settings page in Japanese, from email address to app version and
 * gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'アカウント設定' },
  email: { label: 'メールアドレス' },
  userId: { label: 'ユーザーID' },
  userName: { label: 'ユーザー名' },
  delete: { label: 'アカウント削除' },
  version: { label: 'アプリのバージョン' },
  age: { label: '年齢' },
  genderPreference: { label: '性別設定' },
} satisfies Namespace<'settings'>;
