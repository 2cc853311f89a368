/*
 * Supplies the Portuguese text for the dream card feature, from the first popup through drawing a
 * card to browsing past dreams. The texts follow the draw itself: choose a dream, confirm the
 * cost, pick a card, flip it, continue, then draw again or open the history. Each dream type is
 * tied to a card by an id from DREAM_CARD_IDS, which is the one runtime import; Namespace is a
 * type and disappears when compiled.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Match dream_types entries to cards by id and leave the ids as constants, since the translated
 * titles can change freely. In each entry title carries an emoji while pageTitle repeats the same
 * name without it, so rename both together. The token %{cost} in confirm_draw_toast must survive
 * translation exactly: with a cost of 50 the sentence reads "Tirar uma carta custará 50 corações.
 * Continuar?".
 */
export default {
  intro_page_popup: {
    title: 'Capture um sonho',
    title2: 'Tipos de sonho',
    tips1: 'Toque em "Capturar sonho", escolha uma carta e entre no mundo dos sonhos do personagem.',
    tips2: 'Toque aqui para rever os sonhos que você desbloqueou.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Sonho de amor puro',
      pageTitle: 'Sonho de amor puro',
      desc: 'Um sonho doce e terno, em que um sente o coração do outro bater.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Sonho de memórias',
      pageTitle: 'Sonho de memórias',
      desc: 'Volte no tempo e reviva momentos de carinho e fragmentos quase esquecidos.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Sonho do futuro',
      pageTitle: 'Sonho do futuro',
      desc: 'Um sonho que leva ao futuro: um desejo silencioso ou uma profecia ainda por se cumprir.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Sonho de aventura',
      pageTitle: 'Sonho de aventura',
      desc: 'Um sonho cheio de aventura, em que vocês caminham lado a lado em outro mundo.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Sonho de desejo',
      pageTitle: 'Sonho de desejo',
      desc: 'Um sonho ardente e íntimo, em que desejos ocultos vêm à tona de mansinho.',
    },
  ],
  confirm_draw_toast: {
    title: 'Confirmar sorteio',
    content: 'Tirar uma carta custará %{cost} corações. Continuar?',
    tips: 'Não mostrar novamente',
    button: 'Tirar carta',
  },
  home_title: 'Sonho',
  home_draw_btn: 'Capturar sonho',
  home_draw_btn_tips: 'Gratuito',
  home_history_btn: 'Sonhos passados',
  draw_step_one_tips1: 'Escolha seu sonho',
  draw_step_one_tips2: 'Toque em uma carta para revelar seu destino...',
  draw_step_two_tips1: 'Toque para virar',
  draw_step_two_tips2: 'Toque para continuar',
  detail_draw_btn: 'Tirar outra carta',
  history_page_title: 'Sonhos passados',
  detail_page_empty: 'Nenhum sonho ainda. Que tal capturar um agora?',
  createFaild: 'Falhou',
  tryAgain: 'Clique para tentar novamente',
} satisfies Namespace<'dream'>;
