/*
 * Supplies the Traditional Chinese texts of the chat history and of renaming a chat.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '聊天紀錄' },
  empty: { label: '目前沒有資料', btnTxt: '開始聊天' },
  editTitle: '編輯標題',
  updateTitleSuccess: '標題更新成功',
  updateTitleError: '標題更新失敗',
} satisfies Namespace<'roleChatHistory'>;
