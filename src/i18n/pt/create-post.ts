/*
 * Supplies the Portuguese texts for writing, unlocking, swapping and deleting posts, and for the
 * replies beneath them.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, num1 is the last free post of the day and num2 the first paid one, so num2 has
 * to be num1 + 1: with 3 and 4, the third post is free and the fourth costs cost1. The line breaks
 * and four-space indents in that string belong to the text. commentSorts values are identifiers;
 * their labels are what gets translated.
 */
export default {
  unlockPopup: {
    title: 'Desbloquear o Post',
    content: 'Tem certeza que deseja desbloquear este post?',
    button2: 'Desbloquear',
  },
  changePopup: {
    title: 'Trocar o Post',
    content: 'Tem certeza que deseja trocar este post?',
    button2: 'Trocar',
  },
  deletePopup: {
    title: 'Excluir o Post',
    content: 'Tem certeza que deseja excluir este post?',
    button2: 'Excluir',
  },
  welcomeGiftPopup: {
    title: 'Presente de Boas-Vindas',
    content: 'Ganhe créditos gratuitos para desbloquear posts nos primeiros %{days} dias!',
    tips: 'Resgate mais amanhã',
    button: 'Continuar',
  },
  postRulePopup: {
    title: 'Publicar o Post',
    content: `
    Cada conta pode publicar até %{num1} posts de graça por dia.

    A partir do post %{num2}, cada post adicional custará %{cost1} Corações.
`,
    button2: 'Entendi',
  },
  commentSorts: [
    { value: 'latest', label: 'Recentes' },
    { value: 'top', label: 'Top' },
  ],
  label1: 'Desculpe, sua conexão parece instável.',
  label2: 'Por favor, tente publicar novamente.',
  pageTitle: 'Novo Post',
  newPostTips: 'Novas publicações. Toque para atualizar.',
  nonewPostTips: 'Nada de novo. Desbloqueie primeiro.',
  trendingTopic: 'Tópicos em Alta',
  mentionedCharacters: 'Personagens Mencionados',
  createButton: 'Publicar',
  free: 'Gratuito',
  replyTo: 'Em resposta a',
  viewReplies: 'Ver %{count} respostas',
  hideReplies: 'Ocultar %{count} respostas',
  totalReplies: '%{count} respostas',
  replyBtn: 'Responder',
  inputPlaceHolder: 'Toque aqui para dizer algo...',
  notShowAgain: 'Não mostrar novamente',
} satisfies Namespace<'createPost'>;
