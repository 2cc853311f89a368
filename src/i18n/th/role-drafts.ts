/*
 * Thai texts for saved drafts. The maximum of 30 is written into `label1` without a placeholder,
 * so a new limit needs a new text.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'ร่าง' },
  empty: { label: 'ยังไม่มีร่าง' },
  delete: { confirm: 'ลบร่างนี้ใช่ไหม?', yes: 'ใช่', no: 'ไม่' },
  draftToast: {
    title: 'ร่างเต็มแล้ว',
    label1: 'คุณมีร่างครบจำนวนสูงสุด 30 รายการแล้ว',
    label2: 'หากต้องการบันทึกร่างใหม่นี้ กรุณาลบร่างเดิมอย่างน้อยหนึ่งรายการ',
    button2: 'ปิด',
    button1: 'ไปที่ร่าง',
  },
} satisfies Namespace<'roleDrafts'>;
