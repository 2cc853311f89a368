/*
 * Portuguese captions for the creator centre; num1 in showCreator is the number of public
 * characters needed before weekly reports begin.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Centro de Criadores',
  followers: 'Seguidores',
  characters: 'Personagens',
  chat: 'Chats',
  showCreator:
    'Depois que você criar pelo menos %{num1} personagens públicos, o relatório semanal será gerado a partir do próximo período de apuração',
  overview: 'Visão Geral',
  more: 'Mais',
  create: 'Criar',
  draft: 'Rascunho',
  community: 'Community',
} satisfies Namespace<'creatorCenter'>;
