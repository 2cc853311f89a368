/*
 * Supplies the Traditional Chinese texts of the report form, where a user picks what is reported
 * and why. The values are English phrases and stay untranslated, so a choice reads the same
 * whatever language its label is in.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '檢舉' },
  submitButton: { label: '送出' },
  content: { placeholder: '請輸入更多檢舉細節' },
  surfaceLabel: '選擇要檢舉的內容類型',
  problemLabel: '選擇要檢舉的問題類型',
  problems: [
    { label: '色情內容', value: 'Sexual content' },
    { label: '自殺或自殘', value: 'Suicide or self-harm' },
    { label: '兒童安全', value: 'Child safety' },
    { label: '仇恨言論與歧視', value: 'Hate speech and discrimination' },
    { label: '其他問題', value: 'Something else' },
  ],
  surfaces: [
    { label: '圖片', value: 'Image' },
    { label: '名稱／標語', value: 'Name/Tagline' },
    { label: '問候語', value: 'Greeting' },
    { label: '訊息', value: 'Messages' },
    { label: '其他', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
