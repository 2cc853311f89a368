/*
 * Traditional Chinese text for the first-run steps: gender, age, character interests and
 * notification permission, with the messages shown when a choice is missing.
 */
import type { Namespace } from '../texts';

/**
 * Gender values are codes, not positions: the list runs 2, 1, 3, so reordering it is harmless but
 * renumbering is not. show stays English while label and display are localized. label3, label4 and
 * label5 form one sentence with room for a count after label3, whose trailing space separates the
 * two.
 */
export default {
  gender: [
    { label: '👨 男性', value: 2, show: 'Male', display: '👨 男性' },
    { label: '👩 女性', value: 1, show: 'Female', display: '👩 女性' },
    { label: '🤖 其他', value: 3, show: 'Others', display: '🤖 其他' },
  ],
  yourGender: '您的性別',
  yourAge: '您的年齡',
  genderIntro: '推薦給未成年人的內容及未成年人的使用行為將受到嚴格限制；所有 NSFW 或其他不當內容一律禁止。',
  buttonContinue: '繼續',
  buttonStart: '立即開始',
  buttonSetting: '開啟設定',
  buttonSkip: '略過',
  charaterLove: '您對 Kivotalk 上哪些類型的角色感興趣？',
  label1: '接收通知',
  label2: '在設定中開啟提醒，就不會錯過角色傳來的訊息',
  label3: '探索超過 ',
  label4: '位您可能',
  label5: '感興趣的角色',
  label10: '請選擇 1-4 種類型。',
  toastError: '請選擇您的性別',
  toastErrorInterestGender: '請選擇您感興趣的性別',
  toastErrorInterestCharacter: '請選擇您喜歡的角色類型',
  likes: '您偏好哪一類角色內容？',
  likesDescription: '可複選。我們會依您感興趣的性別，在首頁推薦角色。',
} satisfies Namespace<'boarding'>;
