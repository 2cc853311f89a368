/*
 * Italian title, empty-state text and labels for the favourites page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Preferiti' },
  empty: { label: "Qui non c'è nessun preferito" },
  deleteBtn: { label: 'Elimina' },
  dialoges: { label: 'Dialoghi' },
} satisfies Namespace<'favorites'>;
