/*
 * Polish labels for an activity detail page; the values 'recommend' and 'latest' are identifiers
 * and stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Polecane', value: 'recommend' },
    { label: 'Ostatnie', value: 'latest' },
  ],
  createBtn: 'Stwórz',
} satisfies Namespace<'activityDetail'>;
