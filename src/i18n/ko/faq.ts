/*
 * Words the help search and its empty result in Korean.
 */
import type { Namespace } from '../texts';

export default { empty: { label: '검색 결과 없음' }, search: '검색' } satisfies Namespace<'faq'>;
