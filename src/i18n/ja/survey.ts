/*
 * Holds the Japanese wording of the feedback form. The yes/no tabs answer whether the user wants a
 * reply, and tab2s sorts the feedback by topic. Their values stay in English as identifiers, while
 * the labels are translated.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'フィードバック' },
  info: { label: 'ご連絡先' },
  submitButton: { label: '送信' },
  attachment: { label: '添付ファイル' },
  reason: {
    label: '私たちに伝えたいことはありますか？',
    placeholder: 'ご意見をご記入ください。あなたの声が私たちの励みになります！🌟',
  },
  feedback: {
    label: 'キボトークからの返信を希望しますか？',
    placeholder: 'ご連絡方法をご記入ください（Discord／メール／その他）',
  },
  tabs: [
    { label: 'はい', value: 'yes' },
    { label: 'いいえ', value: 'no' },
  ],
  tab2s: [
    { label: '🐛バグ', value: 'bugs' },
    { label: '🙋提案', value: 'suggestion' },
    { label: 'その他', value: 'others' },
    { label: '購読', value: 'subscription' },
  ],
  errorToast1: '必須項目をすべてご記入ください。',
} satisfies Namespace<'survey'>;
