/*
 * Thai search sorting labels; an empty result offers creating the character instead.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'ยอดนิยม', value: 'popular' },
    { label: 'ใหม่', value: 'new' },
  ],
  empty: { label: 'ไม่พบตัวละครที่คุณค้นหา', btnTxt: 'สร้างเลย' },
} satisfies Namespace<'searchResult'>;
