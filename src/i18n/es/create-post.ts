/*
 * Provides the Spanish text for writing, unlocking and reading posts, including the confirmation
 * popups and the reply counters. It is plain data: the %{...} marks stay in the strings until the
 * code that shows them puts in real values.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, num2 has to be num1 plus one for the rule to hold together: with num1 = 3 and
 * num2 = 4, three posts a day are free and the fourth is the first to cost cost1. The backtick
 * string keeps its line breaks and indentation as part of the text. A sort's value is a code, so
 * only its label is translated.
 */
export default {
  unlockPopup: {
    title: 'Desbloquear el post',
    content: '¿Estás seguro de querer desbloquear este post?',
    button2: 'Desbloquear',
  },
  changePopup: {
    title: 'Cambiar el post',
    content: '¿Estás seguro de querer cambiar este post?',
    button2: 'Cambiar',
  },
  deletePopup: {
    title: 'Eliminar el post',
    content: '¿Estás seguro de querer eliminar este post?',
    button2: 'Eliminar',
  },
  welcomeGiftPopup: {
    title: 'Bienvenido Gift',
    content: 'Obtén créditos gratis para desbloquear posts durante los primeros %{days} días!',
    tips: 'Reclama más mañana',
    button: 'Continuar',
  },
  postRulePopup: {
    title: 'Publicar el post',
    content: `
    Cada cuenta puede publicar gratis hasta %{num1} posts al día.

    A partir del post %{num2}, cada post adicional costará %{cost1} Corazones.
`,
    button2: 'Entendido',
  },
  commentSorts: [
    { value: 'latest', label: 'Más recientes' },
    { value: 'top', label: 'Los mejores' },
  ],
  label1: 'Lo sentimos, tu conexión parece inestable.',
  label2: 'Por favor, intenta publicar de nuevo.',
  pageTitle: 'Nuevo Post',
  newPostTips: 'Hay posts nuevos. Toca para actualizar.',
  nonewPostTips: 'No hay posts nuevos. Desbloquea primero.',
  trendingTopic: 'Temas tendencia',
  mentionedCharacters: 'Personajes mencionados',
  createButton: 'Publicar',
  free: 'Gratis',
  replyTo: 'En respuesta a',
  viewReplies: 'Ver %{count} respuestas',
  hideReplies: 'Ocultar %{count} respuestas',
  totalReplies: '%{count} respuestas',
  replyBtn: 'Responder',
  inputPlaceHolder: 'Tap here to say something...',
  notShowAgain: 'No volver a mostrar',
} satisfies Namespace<'createPost'>;
