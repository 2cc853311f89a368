/*
 * Supplies the Korean sort labels and the empty-result text for character search.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: '인기', value: 'popular' },
    { label: '최신', value: 'new' },
  ],
  empty: { label: '찾으시는 캐릭터가 없습니다.', btnTxt: '직접 만들기' },
} satisfies Namespace<'searchResult'>;
