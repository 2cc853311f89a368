/*
 * Provides the German title, empty-list text and button label for favourites.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favoriten' },
  empty: { label: 'Noch keine Favoriten' },
  deleteBtn: { label: 'Löschen' },
  dialoges: { label: 'Dialoges' },
} satisfies Namespace<'favorites'>;
