/*
 * Spanish texts for a chat history page: its empty state and the outcome messages of a title edit.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Historial de chat' },
  empty: { label: 'Aquí todavía no hay nada', btnTxt: 'Comenzar Chat' },
  editTitle: 'Editar título',
  updateTitleSuccess: 'Título actualizado',
  updateTitleError: 'No se pudo actualizar el título',
} satisfies Namespace<'roleChatHistory'>;
