/*
 * Provides the French title, empty state and labels for favourites.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favoris' },
  empty: { label: 'Aucun favori ici' },
  deleteBtn: { label: 'Supprimer' },
  dialoges: { label: 'Dialogues' },
} satisfies Namespace<'favorites'>;
