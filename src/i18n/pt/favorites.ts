/*
 * Supplies the Portuguese title, empty state and button labels for favorites.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Favoritos' },
  empty: { label: 'Nenhum favorito por aqui' },
  deleteBtn: { label: 'Excluir' },
  dialoges: { label: 'Diálogos' },
} satisfies Namespace<'favorites'>;
