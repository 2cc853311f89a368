/*
 * Thai texts for reporting content: the user picks the part concerned and the problem, and can add
 * details.
 */
import type { Namespace } from '../texts';

/**
 * The values are English phrases rather than short codes. Keep them when a label is reworded:
 * "ความปลอดภัยของเด็ก" must go on standing for `Child safety`.
 */
export default {
  pageTitle: { label: 'รายงาน' },
  submitButton: { label: 'ส่ง' },
  content: { placeholder: 'กรอกรายละเอียดเพิ่มเติมเกี่ยวกับการรายงาน' },
  surfaceLabel: 'เลือกส่วนที่ต้องการรายงาน',
  problemLabel: 'เลือกปัญหาที่ต้องการรายงาน',
  problems: [
    { label: 'เนื้อหาทางเพศ', value: 'Sexual content' },
    { label: 'การฆ่าตัวตายหรือทำร้ายตัวเอง', value: 'Suicide or self-harm' },
    { label: 'ความปลอดภัยของเด็ก', value: 'Child safety' },
    { label: 'วาจาสร้างความเกลียดชังและการเลือกปฏิบัติ', value: 'Hate speech and discrimination' },
    { label: 'ปัญหาอื่น', value: 'Something else' },
  ],
  surfaces: [
    { label: 'รูปภาพ', value: 'Image' },
    { label: 'ชื่อ/คำโปรย', value: 'Name/Tagline' },
    { label: 'คำทักทาย', value: 'Greeting' },
    { label: 'ข้อความ', value: 'Messages' },
    { label: 'อื่นๆ', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
