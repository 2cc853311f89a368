/*
 * Polish labels for the favourites page, including its empty state.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Ulubione' },
  empty: { label: 'Nie masz jeszcze ulubionych' },
  deleteBtn: { label: 'Usuń' },
  dialoges: { label: 'Dialogi' },
} satisfies Namespace<'favorites'>;
