/*
 * Supplies the Japanese text for editing a profile, together with the possible results of
 * redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * The gift code errors separate an invalid code, one already used, an expired one and one that
 * reached its usage limit. With length 20, fieldMaxLength asks for at most 20 characters in the
 * named field.
 */
export default {
  pageTitle: { label: 'プロフィール' },
  avatar: { label: 'アバター' },
  gender: { label: 'どう呼ばれたいですか？' },
  submitButton: { label: '保存' },
  nickname: { label: 'ニックネーム', placeholder: 'あなたの名前' },
  introduction: { label: '自己紹介', placeholder: 'プロフィールに表示されます。' },
  giftCode: {
    invalidCodeError: 'このコードは無効です。',
    alreadyUsedError: 'このコードは使用済みです。',
    expiredError: 'このコードは有効期限が切れています。',
    limitError: 'このコードは利用上限に達しました。',
    successToast: 'コードを使用しました。',
  },
  fieldMaxLength: '%{field} は %{length} 文字以内で入力してください。',
} satisfies Namespace<'editProfile'>;
