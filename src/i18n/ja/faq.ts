/*
 * Supplies the Japanese search label and no-results message for the FAQ.
 */
import type { Namespace } from '../texts';

export default { empty: { label: '該当する結果はありません' }, search: '検索' } satisfies Namespace<'faq'>;
