/*
 * Words the chat history page in Japanese, including the results of renaming a chat title.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'チャット履歴' },
  empty: { label: '履歴はまだありません', btnTxt: 'チャットを始める' },
  editTitle: 'タイトルを編集',
  updateTitleSuccess: 'タイトルを更新しました',
  updateTitleError: 'タイトルを更新できませんでした',
} satisfies Namespace<'roleChatHistory'>;
