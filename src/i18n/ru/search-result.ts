/*
 * Labels the sort orders of search results in Russian and offers character creation when nothing
 * matches.
 */
import type { Namespace } from '../texts';

export default {
  sorts: [
    { label: 'Популярное', value: 'popular' },
    { label: 'Новое', value: 'new' },
  ],
  empty: { label: 'Персонаж, которого вы искали, не найден.', btnTxt: 'Создать персонажа' },
} satisfies Namespace<'searchResult'>;
