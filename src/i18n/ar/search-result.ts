/*
 * Arabic sort choices and empty state of the search results; the sort values are codes and stay
 * untranslated.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'شائع', value: 'popular' },
    { label: 'جديد', value: 'new' },
  ],
  empty: { label: 'لم نعثر على الشخصية التي تبحث عنها.', btnTxt: 'أنشئ شخصية' },
} satisfies Namespace<'searchResult'>;
