/*
 * Supplies the Korean texts for the chat history list and for renaming an entry.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '채팅 기록' },
  empty: { label: '아직 기록이 없습니다', btnTxt: '채팅 시작' },
  editTitle: '제목 편집',
  updateTitleSuccess: '제목이 변경되었습니다',
  updateTitleError: '제목을 변경하지 못했습니다',
} satisfies Namespace<'roleChatHistory'>;
