/*
 * Thai texts of the creator centre; `%{num1}` is the number of public characters needed before
 * weekly reports begin, supplied by the caller.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'ศูนย์ผู้สร้าง',
  followers: 'ผู้ติดตาม',
  characters: 'ตัวละคร',
  chat: 'แชท',
  showCreator: 'เมื่อสร้างตัวละครสาธารณะอย่างน้อย %{num1} ตัวแล้ว คุณจะได้รับรายงานประจำสัปดาห์ตั้งแต่รอบสถิติถัดไป',
  overview: 'ภาพรวม',
  more: 'เพิ่มเติม',
  create: 'สร้าง',
  draft: 'ร่าง',
  community: 'ชุมชน',
} satisfies Namespace<'creatorCenter'>;
