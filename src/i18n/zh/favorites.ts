/*
 * Supplies the Traditional Chinese texts of the favorites page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '收藏' },
  empty: { label: '目前沒有收藏' },
  deleteBtn: { label: '刪除' },
  dialoges: { label: '對話' },
} satisfies Namespace<'favorites'>;
