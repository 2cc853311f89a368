/*
 * Supplies the Traditional Chinese texts for entering and sharing an invitation code.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: '輸入邀請碼',
  shareInvitationLang:
    '快來加入 Kivotalk！在「編輯個人檔案」頁面輸入我的邀請碼 %{MYCODE} 就能開始，一起來玩吧！',
} satisfies Namespace<'task'>;
