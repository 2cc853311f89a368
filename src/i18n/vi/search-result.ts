/*
 * Vietnamese sort choices and empty-result text for character search; 'popular' and 'new' are
 * identifiers, not wording.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Phổ biến', value: 'popular' },
    { label: 'Mới', value: 'new' },
  ],
  empty: { label: 'Không tìm thấy nhân vật bạn cần.', btnTxt: 'Tạo ngay' },
} satisfies Namespace<'searchResult'>;
