/*
 * Supplies the Portuguese text for the chat history, including its empty state and the outcome of
 * renaming a chat.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Histórico de Chat' },
  empty: { label: 'Nada por aqui ainda', btnTxt: 'Começar a Conversar' },
  editTitle: 'Editar Título',
  updateTitleSuccess: 'Título atualizado',
  updateTitleError: 'Falha ao atualizar o título',
} satisfies Namespace<'roleChatHistory'>;
