/*
 * Holds the Dutch title, empty-list text and button labels for the favorites namespace.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favorieten' },
  empty: { label: 'Je hebt nog geen favorieten' },
  deleteBtn: { label: 'Verwijderen' },
  dialoges: { label: 'Dialoges' },
} satisfies Namespace<'favorites'>;
