/*
 * Thai form texts; the toast asks for required fields left empty.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'แบบฟอร์ม' },
  submitButton: { label: 'ส่ง' },
  errorToast1: 'กรุณากรอกข้อมูลที่จำเป็นให้ครบถ้วน',
} satisfies Namespace<'form'>;
