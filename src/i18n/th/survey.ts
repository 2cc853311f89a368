/*
 * Thai texts for sending feedback, with an attachment and contact details for a reply.
 */
import type { Namespace } from '../texts';

/**
 * `tabs` holds a yes or no answer, `tab2s` the kind of feedback. The emoji belong to the labels
 * alone, so compare by `value`: "🐛บั๊ก" is `bugs`.
 */
export default {
  pageTitle: { label: 'ข้อเสนอแนะ' },
  info: { label: 'ข้อมูลติดต่อของคุณ' },
  submitButton: { label: 'ส่ง' },
  attachment: { label: 'ไฟล์แนบ' },
  reason: {
    label: 'คุณอยากบอกอะไรกับเรา?',
    placeholder: 'กรอกข้อเสนอแนะของคุณที่นี่ ทุกความเห็นมีความหมายกับเรามาก! 🌟',
  },
  feedback: {
    label: 'คุณต้องการคำตอบจาก Kivotalk ไหม?',
    placeholder: 'เราติดต่อคุณได้ทางใด (discord/email/อื่นๆ)',
  },
  tabs: [
    { label: 'ใช่', value: 'yes' },
    { label: 'ไม่', value: 'no' },
  ],
  tab2s: [
    { label: '🐛บั๊ก', value: 'bugs' },
    { label: '🙋คำแนะนำ', value: 'suggestion' },
    { label: 'อื่นๆ', value: 'others' },
    { label: 'การสมัครสมาชิก', value: 'subscription' },
  ],
  errorToast1: 'กรุณากรอกข้อมูลที่จำเป็นให้ครบถ้วน',
} satisfies Namespace<'survey'>;
