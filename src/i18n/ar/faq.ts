/*
 * Arabic search label and no-results text of the questions page.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'لا توجد نتائج' }, search: 'بحث' } satisfies Namespace<'faq'>;
