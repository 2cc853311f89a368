/*
 * Supplies the Spanish text for drawing a dream card, from the introduction through choosing and
 * flipping a card to the list of past dreams. The dream types take their ids from DREAM_CARD_IDS,
 * which is why that import is a real value and not just a type. A type is therefore tied to its
 * card by id, and the wording can change without touching the link.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Match entries by id rather than by wording: the title for otherworld speaks of adventure, and
 * the one for passionate of desire. Each type has its name twice, with an emoji in title and
 * without one in pageTitle, so a renamed dream needs both. The price comes in through %{cost};
 * with 20 it reads "Sacar una carta cuesta 20 corazones".
 */
export default {
  intro_page_popup: {
    title: 'Atrapa un sueño',
    title2: 'Tipos de sueño',
    tips1: 'Toca "Sacar un sueño", elige una carta y entra en el mundo de los sueños del personaje.',
    tips2: 'Toca aquí para revivir los sueños que has desbloqueado.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Sueño de amor puro',
      pageTitle: 'Sueño de amor puro',
      desc: 'Un sueño dulce y tierno en el que podéis sentir los latidos del otro.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Sueño de recuerdos',
      pageTitle: 'Sueño de recuerdos',
      desc: 'Vuelve atrás en el tiempo y revive momentos cálidos y fragmentos casi olvidados.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Sueño del futuro',
      pageTitle: 'Sueño del futuro',
      desc: 'Un sueño que lleva al futuro: un deseo callado o una profecía por cumplirse.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Sueño de aventura',
      pageTitle: 'Sueño de aventura',
      desc: 'Un sueño lleno de aventuras en el que camináis juntos por otro mundo.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Sueño de deseo',
      pageTitle: 'Sueño de deseo',
      desc: 'Un sueño íntimo y apasionado en el que los deseos ocultos afloran en silencio.',
    },
  ],
  confirm_draw_toast: {
    title: 'Sacar una carta',
    content: 'Sacar una carta cuesta %{cost} corazones. ¿Quieres continuar?',
    tips: 'No volver a mostrar',
    button: 'Sacar',
  },
  home_title: 'Sueño',
  home_draw_btn: 'Sacar un sueño',
  home_draw_btn_tips: 'Gratis',
  home_history_btn: 'Sueños pasados',
  draw_step_one_tips1: 'Elige tu sueño',
  draw_step_one_tips2: 'Toca una carta para revelar tu destino...',
  draw_step_two_tips1: 'Toca para voltear',
  draw_step_two_tips2: 'Toca para continuar',
  detail_draw_btn: 'Sacar otro',
  history_page_title: 'Sueños pasados',
  detail_page_empty: 'Aún no hay sueños. ¡Atrapa uno ahora!',
  createFaild: 'Error',
  tryAgain: 'Click para reintentar',
} satisfies Namespace<'dream'>;
