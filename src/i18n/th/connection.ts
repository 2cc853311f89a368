/*
 * Thai texts for choosing whom to connect with. Under `pageTitle`, `label` is the heading,
 * `label2` the question and `label3` the explanation.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'ชวนเพื่อนเพิ่ม' },
  suggested: { label: 'แนะนำ' },
  searchPlaceholder: { label: 'ค้นหาตัวละครเพิ่มเติม' },
  selectAll: { label: 'เลือกทั้งหมด' },
  pageTitle: {
    label: 'การเชื่อมต่อของฉัน',
    label2: 'คุณอยากเชื่อมต่อกับใคร?',
    label3: 'โพสต์ได้อย่างอิสระ คนที่คุณเลือกจะมองเห็นและตอบกลับได้',
  },
  button: { confirm: 'ยืนยัน' },
} satisfies Namespace<'connection'>;
