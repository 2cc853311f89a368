/*
 * Gives the Russian search label and the text for no results.
 */
import type { Namespace } from '../texts';

export default {
  empty: { label: 'Ничего не найдено' },
  search: 'Поиск',
} satisfies Namespace<'faq'>;
