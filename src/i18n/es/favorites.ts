/*
 * Gives the Spanish title, empty message and captions for the favourites screen.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favoritos' },
  empty: { label: 'Aquí no hay favoritos' },
  deleteBtn: { label: 'Eliminar' },
  dialoges: { label: 'Diálogos' },
} satisfies Namespace<'favorites'>;
