/*
 * Supplies the Traditional Chinese texts of the feedback form. tabs answers whether a reply is
 * wanted and tab2s sorts the feedback by kind; their values are fixed words that stay
 * untranslated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '意見回饋' },
  info: { label: '您的聯絡方式' },
  submitButton: { label: '送出' },
  attachment: { label: '附件' },
  reason: { label: '您想對我們說什麼？', placeholder: '請在這裡輸入您的意見，您的回饋對我們非常重要！' },
  feedback: { label: '需要 Kivotalk 回覆您嗎？', placeholder: '我們該如何聯絡您（Discord／電子郵件／其他）' },
  tabs: [
    { label: '是', value: 'yes' },
    { label: '否', value: 'no' },
  ],
  tab2s: [
    { label: '🐛錯誤回報', value: 'bugs' },
    { label: '🙋建議', value: 'suggestion' },
    { label: '其他', value: 'others' },
    { label: '訂閱', value: 'subscription' },
  ],
  errorToast1: '請填寫所有必填欄位。',
} satisfies Namespace<'survey'>;
