/*
 * Supplies the German wording for drawing a dream card, from the confirmation and the two draw
 * steps to the history of earlier dreams. Each dream type takes its id from the shared
 * DREAM_CARD_IDS, so the translated titles stay free of any role as keys. Unlike the type import,
 * which vanishes when compiled, the id import is a real runtime dependency, read once when the
 * module loads.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * In dream_types, title is pageTitle with an emoji in front, so a renamed dream has to be changed
 * in both. Go by the id, not by the wording: the entry with the id otherworld is titled as an
 * adventure dream. The token %{cost} is ordinary text here and must survive translation unchanged;
 * with a cost of 20 the question reads "Eine Karte zu ziehen kostet 20 Herzen."
 */
export default {
  intro_page_popup: {
    title: 'Traum ziehen',
    title2: 'Traumarten',
    tips1: 'Tippe auf „Traum ziehen“, wähle eine Karte und betritt die Traumwelt des Charakters.',
    tips2: 'Tippe hier, um deine freigeschalteten Träume noch einmal zu erleben.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Traum der reinen Liebe',
      pageTitle: 'Traum der reinen Liebe',
      desc: 'Ein sanfter, zärtlicher Traum, in dem ihr den Herzschlag des anderen spürt.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Traum der Erinnerungen',
      pageTitle: 'Traum der Erinnerungen',
      desc: 'Reise zurück zu warmen Momenten und fast vergessenen Augenblicken.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Traum der Zukunft',
      pageTitle: 'Traum der Zukunft',
      desc: 'Ein Traum, der in die Zukunft führt – ein stiller Wunsch oder eine Prophezeiung, die sich noch erfüllen wird.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Traum vom Abenteuer',
      pageTitle: 'Traum vom Abenteuer',
      desc: 'Ein abenteuerlicher Traum, in dem ihr Seite an Seite durch eine andere Welt zieht.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Traum des Verlangens',
      pageTitle: 'Traum des Verlangens',
      desc: 'Ein leidenschaftlicher, inniger Traum, in dem verborgene Sehnsüchte leise erwachen.',
    },
  ],
  confirm_draw_toast: {
    title: 'Karte ziehen?',
    content: 'Eine Karte zu ziehen kostet %{cost} Herzen. Möchtest du fortfahren?',
    tips: 'Nicht mehr anzeigen',
    button: 'Ziehen',
  },
  home_title: 'Traum',
  home_draw_btn: 'Traum ziehen',
  home_draw_btn_tips: 'Gratis',
  home_history_btn: 'Frühere Träume',
  draw_step_one_tips1: 'Wähle deinen Traum',
  draw_step_one_tips2: 'Tippe auf eine Karte und enthülle dein Schicksal …',
  draw_step_two_tips1: 'Zum Umdrehen tippen',
  draw_step_two_tips2: 'Zum Fortfahren tippen',
  detail_draw_btn: 'Erneut ziehen',
  history_page_title: 'Frühere Träume',
  detail_page_empty: 'Noch keine Träume. Zieh jetzt deinen ersten!',
  createFaild: 'Fehlgeschlagen',
  tryAgain: 'Tippen Sie, um es erneut zu versuchen',
} satisfies Namespace<'dream'>;
