/*
 * Thai texts for the past chats with a character, including the outcome of renaming one.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ประวัติแชท' },
  empty: { label: 'ยังไม่มีข้อมูล', btnTxt: 'เริ่มแชท' },
  editTitle: 'แก้ไขชื่อเรื่อง',
  updateTitleSuccess: 'อัปเดตชื่อเรื่องแล้ว',
  updateTitleError: 'อัปเดตชื่อเรื่องไม่สำเร็จ',
} satisfies Namespace<'roleChatHistory'>;
