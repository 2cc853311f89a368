/*
 * Supplies the Traditional Chinese texts of the profile form and of redeeming a gift code.
 * fieldMaxLength is worded as strictly fewer: a length of 20 reads as at most 19 characters.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '個人檔案' },
  avatar: { label: '頭像' },
  gender: { label: '您希望被如何稱呼？' },
  submitButton: { label: '儲存' },
  nickname: { label: '暱稱', placeholder: '您的名字' },
  introduction: { label: '自我介紹', placeholder: '這段文字會顯示在您的個人檔案中。' },
  giftCode: {
    invalidCodeError: '此代碼無效。',
    alreadyUsedError: '此代碼已被使用。',
    expiredError: '此代碼已過期。',
    limitError: '此代碼已達使用上限。',
    successToast: '代碼兌換成功。',
  },
  fieldMaxLength: '%{field} 必須少於 %{length} 個字元。',
} satisfies Namespace<'editProfile'>;
