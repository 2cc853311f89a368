/*
 * Thai headings that separate popular searches from the user's own.
 */
import type { Namespace } from '../texts';

export default {
  popularSearch: { label: 'คำค้นหายอดนิยม' },
  searchHistory: { label: 'ประวัติการค้นหา' },
} satisfies Namespace<'hotSearch'>;
