/*
 * Vietnamese text for the chat history page, including its empty state and the two outcomes of
 * renaming a chat.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Lịch sử Chat' },
  empty: { label: 'Chưa có dữ liệu', btnTxt: 'Bắt đầu Chat' },
  editTitle: 'Sửa tiêu đề',
  updateTitleSuccess: 'Đã cập nhật tiêu đề',
  updateTitleError: 'Không cập nhật được tiêu đề',
} satisfies Namespace<'roleChatHistory'>;
