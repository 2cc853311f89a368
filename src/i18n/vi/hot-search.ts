/*
 * Vietnamese headings for popular searches and search history.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'Tìm kiếm phổ biến' },
  searchHistory: { label: 'Lịch sử tìm kiếm' },
} satisfies Namespace<'hotSearch'>;
