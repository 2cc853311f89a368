/*
 * Labels the favourites page in Russian, including its empty state and delete button.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Избранное' },
  empty: { label: 'В избранном пока пусто' },
  deleteBtn: { label: 'Удалить' },
  dialoges: { label: 'Диалоги' },
} satisfies Namespace<'favorites'>;
