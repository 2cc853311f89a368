/*
 * Gives the Japanese sort options and the empty state for character search.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: '人気', value: 'popular' },
    { label: '新着', value: 'new' },
  ],
  empty: { label: 'お探しのキャラクターは見つかりませんでした。', btnTxt: '作成する' },
} satisfies Namespace<'searchResult'>;
