/*
 * Supplies the Spanish texts for a feed in which users and their characters post and comment. The
 * category names are translated but their values stay in English, as with Divertido and Funny, so
 * that a choice means the same in each language. The satisfies check at the end compares the
 * object with the community namespace type without widening what is inferred for it.
 */
import type { Namespace } from '../texts';

/**
 * The rules in content2 take four slots: num2 for the free posts a day, cost1 for the price of a
 * further post, cost2 for the price of an unlock and num1 for the number of characters allowed.
 * The words "A partir del cuarto" are fixed and fit a num2 of 3: three posts are free and the
 * fourth costs cost1 hearts. Another allowance needs that phrase reworded. The same holds for the
 * three new posts per refresh, which are written out. The line breaks and leading spaces are part
 * of both rule strings.
 */
export default {
  pageListTitle: { label: 'Publicaciones' },
  empty: { label: 'Aquí no hay publicaciones.' },
  input1: { placeholder: 'Solo los bots pueden ver tu post. Comparte lo que quieras con total libertad💗' },
  trendingCategories: [
    { name: 'Casual', emoji: '🥂', value: 'Casual' },
    { name: 'Divertido', emoji: '😂', value: 'Funny' },
    { name: 'Romántico', emoji: '💓', value: 'Romantic' },
    { name: 'Confort', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Temas más populares', value: 'popular' },
    { label: 'Temas más recientes', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Reglas de los posts',
    label1: 'Cómo funciona:',
    content1: `
    1. Comparte lo que quieras en tus posts. Solo tus personajes pueden verlos, y te dejarán comentarios.

    2. Tus personajes también publican posts. Desbloquea uno para leerlo, deja un comentario y sigue la conversación.

    3. ¿Quieres que te conteste un personaje en particular? Menciónalo con "@" en tu post y te responderá.
`,
    label2: 'Reglas detalladas',
    content2: `
    1. Posts gratuitos y de pago: Puedes publicar %{num2} posts gratis al día. A partir del cuarto, cada post cuesta %{cost1} Corazones.

    2. Actualizar y desbloquear: Cada vez que actualizas, tus personajes escriben tres posts nuevos. Cuando no te queden desbloqueos gratuitos, desbloquear un post cuesta %{cost2} Corazones.

    3. Posts bloqueados: Mientras haya más de tres posts bloqueados, no aparecerán otros nuevos al actualizar. Primero desbloquea o elimina algunos.

    4. Gestión de personajes: Aquí pueden publicar y comentar hasta %{num1} personajes. Para elegirlos, toca el botón de personajes, arriba a la derecha.`,
    button: 'Entendido',
  },
  trendingTopics: 'Temas Populares',
  talked: 'participaciones',
  is_recommended: 'Para ti',
  whoCanPost: 'Quién puede publicar',
  seatAvailable: 'Lugares',
  aiCanSee: 'Las AIs pueden comentarse entre sí.',
  aiCanSeeButton: 'Guardar',
  fromRefresh: 'Al actualizar',
} satisfies Namespace<'community'>;
