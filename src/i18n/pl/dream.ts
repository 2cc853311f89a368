/*
 * Supplies the Polish texts for drawing dream cards: the intro popup, five dream types, the paid
 * draw confirmation, the draw steps and the history page. Unlike the other texts here, it also
 * needs a runtime import, because each dream type takes its id from the shared DREAM_CARD_IDS.
 * That ties the translated title and description to a card without repeating the id by hand.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Each dream_types entry holds its name twice: title carries an emoji, pageTitle is the same name
 * without it, so a renamed dream needs both edited. Take ids from DREAM_CARD_IDS and not from the
 * position in the list. The draw price enters through %{cost}; with a cost of 10 the confirmation
 * reads "kosztuje 10 serc".
 */
export default {
  intro_page_popup: {
    title: 'Złap sen',
    title2: 'Rodzaje snów',
    tips1: 'Stuknij „Złap sen”, wybierz kartę i wejdź do świata snów postaci.',
    tips2: 'Stuknij tutaj, aby wrócić do odblokowanych snów.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Sen o czystej miłości',
      pageTitle: 'Sen o czystej miłości',
      desc: 'Łagodny, czuły sen, w którym czujecie nawzajem bicie swoich serc.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Sen wspomnień',
      pageTitle: 'Sen wspomnień',
      desc: 'Cofnij się w czasie do ciepłych chwil i niemal zapomnianych okruchów przeszłości.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Sen o przyszłości',
      pageTitle: 'Sen o przyszłości',
      desc: 'Sen, który prowadzi w przyszłość — ciche życzenie albo przepowiednia czekająca na spełnienie.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Sen przygody',
      pageTitle: 'Sen przygody',
      desc: 'Sen pełen przygód, w którym ramię w ramię przemierzacie inny świat.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Sen pragnienia',
      pageTitle: 'Sen pragnienia',
      desc: 'Namiętny, intymny sen, w którym skryte pragnienia po cichu wychodzą na jaw.',
    },
  ],
  confirm_draw_toast: {
    title: 'Potwierdź losowanie',
    content: 'Wylosowanie karty kosztuje %{cost} serc. Kontynuować?',
    tips: 'Nie pokazuj ponownie',
    button: 'Losuj',
  },
  home_title: 'Sen',
  home_draw_btn: 'Wylosuj sen',
  home_draw_btn_tips: 'Za darmo',
  home_history_btn: 'Poprzednie sny',
  draw_step_one_tips1: 'Wybierz swój sen',
  draw_step_one_tips2: 'Stuknij kartę, aby poznać swoje przeznaczenie...',
  draw_step_two_tips1: 'Stuknij, aby odwrócić',
  draw_step_two_tips2: 'Stuknij, aby kontynuować',
  detail_draw_btn: 'Losuj ponownie',
  history_page_title: 'Poprzednie sny',
  detail_page_empty: 'Nie masz jeszcze snów. Złap pierwszy!',
  createFaild: 'Nie udało się',
  tryAgain: 'Stuknij, aby spróbować ponownie',
} satisfies Namespace<'dream'>;
