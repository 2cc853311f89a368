/*
 * Supplies the Traditional Chinese texts shown when a character is recommended, plus the warning
 * against submitting twice.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: '推薦角色',
    label1: '為了讓所有使用者享有穩定、優質的體驗，您的角色獲得推薦後：',
    label2: '1. 您的角色將獲得更多曝光',
    label3:
      '2. 您將無法刪除該角色或將其設為私人，之後的所有修改都需經過編輯團隊審核（請放心，一般的角色修改都會通過）',
    button1: '知道了',
    button2: '取消',
  },
  toastMsg: '請勿重複送出',
} satisfies Namespace<'customActivity'>;
