/*
 * Arabic texts of the favourites list, its delete button and its conversations label.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'المفضلة' },
  empty: { label: 'لا يوجد شيء في المفضلة' },
  deleteBtn: { label: 'حذف' },
  dialoges: { label: 'المحادثات' },
} satisfies Namespace<'favorites'>;
