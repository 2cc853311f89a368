/*
 * Thai search label and the text for a search without results.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'ไม่พบผลลัพธ์' },
  search: 'ค้นหา',
} satisfies Namespace<'faq'>;
