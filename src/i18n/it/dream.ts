/*
 * Provides the Italian texts for drawing a dream card, from the intro popup through confirmation
 * and the two draw steps to the history page. Unlike a purely textual namespace, it also imports a
 * runtime value: each entry of dream_types takes its id from DREAM_CARD_IDS. That ties the wording
 * to the shared identifiers, so titles can be reworded without touching the ids.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * In dream_types, title carries an emoji while pageTitle repeats the same name without it, so a
 * renamed dream needs both edited. The phrase "Pesca un sogno" is the label in home_draw_btn and
 * is also quoted in tips1, which tells the user what to tap; the two must match. %{cost} is filled
 * in later: a cost of 10 gives "Pescare una carta costa 10 cuori".
 */
export default {
  intro_page_popup: {
    title: 'Pesca un sogno',
    title2: 'Tipi di sogno',
    tips1: 'Tocca "Pesca un sogno", scegli una carta ed entra nel mondo dei sogni del personaggio.',
    tips2: 'Tocca qui per rivivere i sogni che hai sbloccato.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Sogno d’amore puro',
      pageTitle: 'Sogno d’amore puro',
      desc: 'Un sogno dolce e tenero, in cui ognuno sente battere il cuore dell’altro.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Sogno di ricordi',
      pageTitle: 'Sogno di ricordi',
      desc: 'Torna indietro nel tempo e rivivi momenti pieni di calore e frammenti quasi dimenticati.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Sogno del futuro',
      pageTitle: 'Sogno del futuro',
      desc: 'Un sogno che porta al futuro: un desiderio silenzioso o una profezia che deve ancora avverarsi.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Sogno d’avventura',
      pageTitle: 'Sogno d’avventura',
      desc: 'Un sogno avventuroso, da percorrere fianco a fianco in un altro mondo.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Sogno di desiderio',
      pageTitle: 'Sogno di desiderio',
      desc: 'Un sogno intimo e appassionato, in cui i desideri nascosti affiorano piano piano.',
    },
  ],
  confirm_draw_toast: {
    title: 'Conferma la pescata',
    content: 'Pescare una carta costa %{cost} cuori. Vuoi continuare?',
    tips: 'Non mostrare più',
    button: 'Pescare',
  },
  home_title: 'Sogno',
  home_draw_btn: 'Pesca un sogno',
  home_draw_btn_tips: 'Gratis',
  home_history_btn: 'Sogni passati',
  draw_step_one_tips1: 'Scegli il tuo sogno',
  draw_step_one_tips2: 'Tocca una carta per svelare il tuo destino...',
  draw_step_two_tips1: 'Tocca per girarla',
  draw_step_two_tips2: 'Tocca per continuare',
  detail_draw_btn: 'Pesca di nuovo',
  history_page_title: 'Sogni passati',
  detail_page_empty: 'Ancora nessun sogno. Prova a pescarne uno!',
  createFaild: 'Non riuscito',
  tryAgain: 'Tocca per riprovare',
} satisfies Namespace<'dream'>;
