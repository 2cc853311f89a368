/*
 * Thai texts for a creator's profile and for blocking that user. In the block question `button1`
 * cancels and `button2` confirms, so swapping their texts would reverse the choice.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ผู้สร้าง' },
  follower: { label: 'ผู้ติดตาม' },
  tabs: [{ label: 'ตัวละคร', value: 'role-created' }],
  block: {
    label: 'บล็อก',
    title: 'บล็อกผู้ใช้นี้ใช่ไหม?',
    content: 'คุณแน่ใจหรือไม่ว่าต้องการบล็อกผู้ใช้นี้? คุณจะไม่เห็นเนื้อหาที่ผู้ใช้นี้สร้างอีก',
    button1: 'ยกเลิก',
    button2: 'ใช่',
  },
  userBanned: 'ผู้ใช้นี้ถูกแบนถาวร เนื่องจากสร้างตัวละครที่ละเมิดหลักเกณฑ์ของชุมชน',
  showBtn: 'แสดง',
  hideBtn: 'ซ่อน',
} satisfies Namespace<'user'>;
