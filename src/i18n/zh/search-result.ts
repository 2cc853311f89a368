/*
 * Supplies the Traditional Chinese texts for sorting search results and for finding none.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: '熱門', value: 'popular' },
    { label: '最新', value: 'new' },
  ],
  empty: { label: '找不到您要找的角色。', btnTxt: '建立一個' },
} satisfies Namespace<'searchResult'>;
