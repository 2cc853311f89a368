/*
 * Supplies the Korean title and row labels of the account settings page, from email address to
 * gender preference.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '계정 설정' },
  email: { label: '이메일 주소' },
  userId: { label: '사용자 ID' },
  userName: { label: '사용자 이름' },
  delete: { label: '계정 삭제' },
  version: { label: '앱 버전' },
  age: { label: '나이' },
  genderPreference: { label: '성별 선호도' },
} satisfies Namespace<'settings'>;
