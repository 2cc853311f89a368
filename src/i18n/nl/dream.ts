/*
 * Provides the Dutch texts for drawing dream cards, from the intro popup through the draw steps to
 * the history page. Unlike a pure text table it also imports a runtime value: DREAM_CARD_IDS ties
 * each translated dream type to a shared card id, so the wording can change without touching the
 * identity of a card.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Match dream types by id, not by title: the otherworld card is worded as "avontuur" and the
 * passionate one as "verlangen". Each entry has the name twice, title with an emoji and pageTitle
 * without, so rename both. In confirm_draw_toast a %{cost} of 10 reads "Een kaart trekken kost 10
 * harten."
 */
export default {
  intro_page_popup: {
    title: 'Vang een droom',
    title2: 'Soorten dromen',
    tips1: 'Tik op "Vang een droom", kies een kaart en stap de droomwereld van het personage binnen.',
    tips2: 'Tik hier om je ontgrendelde dromen opnieuw te beleven.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Droom van pure liefde',
      pageTitle: 'Droom van pure liefde',
      desc: 'Een zachte, tedere droom waarin jullie elkaars hartslag voelen.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Droom van herinneringen',
      pageTitle: 'Droom van herinneringen',
      desc: 'Ga terug in de tijd en beleef warme momenten en bijna vergeten flarden opnieuw.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Droom van de toekomst',
      pageTitle: 'Droom van de toekomst',
      desc: 'Een droom die naar de toekomst leidt: een stille wens of een voorspelling die nog moet uitkomen.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Droom van avontuur',
      pageTitle: 'Droom van avontuur',
      desc: 'Een avontuurlijke droom waarin jullie zij aan zij door een andere wereld trekken.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Droom van verlangen',
      pageTitle: 'Droom van verlangen',
      desc: 'Een hartstochtelijke, intieme droom waarin verborgen verlangens stilletjes bovenkomen.',
    },
  ],
  confirm_draw_toast: {
    title: 'Kaart trekken',
    content: 'Een kaart trekken kost %{cost} harten. Doorgaan?',
    tips: 'Niet meer tonen',
    button: 'Trekken',
  },
  home_title: 'Droom',
  home_draw_btn: 'Trek een droom',
  home_draw_btn_tips: 'Gratis',
  home_history_btn: 'Eerdere dromen',
  draw_step_one_tips1: 'Kies je droom',
  draw_step_one_tips2: 'Tik op een kaart om je lot te onthullen...',
  draw_step_two_tips1: 'Tik om de kaart om te draaien',
  draw_step_two_tips2: 'Tik om door te gaan',
  detail_draw_btn: 'Opnieuw trekken',
  history_page_title: 'Eerdere dromen',
  detail_page_empty: 'Nog geen dromen. Vang er nu een!',
  createFaild: 'Mislukt',
  tryAgain: 'Tik om het opnieuw te proberen',
} satisfies Namespace<'dream'>;
