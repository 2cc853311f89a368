/*
 * Thai texts for the favourites list, its empty state and its delete button.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'รายการโปรด' },
  empty: { label: 'ยังไม่มีรายการโปรด' },
  deleteBtn: { label: 'ลบ' },
  dialoges: { label: 'บทสนทนา' },
} satisfies Namespace<'favorites'>;
