/*
 * Vietnamese labels for the favourites list, its empty state and deletion.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Yêu thích' },
  empty: { label: 'Chưa có mục yêu thích nào' },
  deleteBtn: { label: 'Xóa' },
  dialoges: { label: 'Hội thoại' },
} satisfies Namespace<'favorites'>;
