/*
 * Supplies the Traditional Chinese texts for listing, creating and editing the user's own
 * personas. The three submit buttons differ in wording: 1 says done, 2 says create and 3 says
 * update.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '我的人設' },
  createTitle: { label: '建立人設' },
  editTitle: { label: '編輯人設' },
  deleteButton: { label: '刪除' },
  editButton: { label: '編輯' },
  submitButton1: { label: '完成' },
  submitButton2: { label: '建立' },
  submitButton3: { label: '更新' },
  name: { label: '您的名字' },
  gender: { label: '性別' },
  avatar: { label: '人設頭像' },
  default: { label: '預設' },
  prompt: {
    label: '關於我',
    placeholder: '寫下任何您想讓角色知道、關於您的事。',
    age: '年齡',
    appearance: '外貌',
    personality: '性格',
  },
  setDefault: '設為所有聊天的預設',
} satisfies Namespace<'persona'>;
