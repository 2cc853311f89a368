/*
 * Thai texts for the personas a user can present to characters, covering the list, the form and
 * the choice of a default.
 */
import type { Namespace } from '../texts';

/**
 * The numbered submit buttons differ in meaning: 1 says done, 2 create and 3 update.
 */
export default {
  pageTitle: { label: 'ตัวตนของฉัน' },
  createTitle: { label: 'สร้างตัวตน' },
  editTitle: { label: 'แก้ไขตัวตน' },
  deleteButton: { label: 'ลบ' },
  editButton: { label: 'แก้ไข' },
  submitButton1: { label: 'เสร็จสิ้น' },
  submitButton2: { label: 'สร้าง' },
  submitButton3: { label: 'อัปเดต' },
  name: { label: 'ชื่อของคุณ' },
  gender: { label: 'เพศ' },
  avatar: { label: 'รูปประจำตัวตน' },
  default: { label: 'ค่าเริ่มต้น' },
  prompt: {
    label: 'เกี่ยวกับฉัน',
    placeholder: 'เขียนสิ่งที่อยากให้ตัวละครรู้เกี่ยวกับคุณ',
    age: 'อายุ',
    appearance: 'รูปลักษณ์',
    personality: 'บุคลิก',
  },
  setDefault: 'ใช้เป็นค่าเริ่มต้นสำหรับทุกแชท',
} satisfies Namespace<'persona'>;
