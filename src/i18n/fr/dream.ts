/*
 * Provides the French text for drawing dream cards, from the introduction and cost confirmation
 * through picking and turning a card to the list of past dreams. Each card type takes its id from
 * the shared DREAM_CARD_IDS constant, so translated titles never serve as identifiers. That import
 * is needed at run time, while the Namespace import is used only for type checking and disappears
 * from the emitted code.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * The button name in home_draw_btn is quoted inside tips1, so renaming one means renaming the
 * other. Each card has title with an emoji and pageTitle with the same words without it. The
 * instructions address the reader as tu; the vous in the purelove and otherworld descriptions is a
 * plural for the reader and the character together, so it should not be changed to tu for
 * consistency.
 */
export default {
  intro_page_popup: {
    title: 'Attraper un rêve',
    title2: 'Type de rêve',
    tips1:
      'Appuie sur « Attraper un rêve », choisis une carte et entre dans le monde onirique du personnage.',
    tips2: 'Appuie ici pour revivre les rêves que tu as débloqués.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Rêve d’amour pur',
      pageTitle: 'Rêve d’amour pur',
      desc: 'Un rêve doux et tendre où vous sentez battre le cœur l’un de l’autre.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Rêve de souvenirs',
      pageTitle: 'Rêve de souvenirs',
      desc: 'Remonte le temps et retrouve de doux instants et des fragments presque oubliés.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Rêve du futur',
      pageTitle: 'Rêve du futur',
      desc: 'Un rêve qui mène vers l’avenir – un vœu silencieux ou une prophétie qui reste à s’accomplir.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Rêve d’aventure',
      pageTitle: 'Rêve d’aventure',
      desc: 'Un rêve d’aventure où vous marchez côte à côte dans un autre monde.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Rêve de désir',
      pageTitle: 'Rêve de désir',
      desc: 'Un rêve intime et passionné où les désirs cachés refont doucement surface.',
    },
  ],
  confirm_draw_toast: {
    title: 'Confirmer le tirage',
    content: 'Tirer une carte coûte %{cost} cœurs. Continuer ?',
    tips: 'Ne plus afficher',
    button: 'Tirer',
  },
  home_title: 'Rêve',
  home_draw_btn: 'Attraper un rêve',
  home_draw_btn_tips: 'Gratuit',
  home_history_btn: 'Rêves passés',
  draw_step_one_tips1: 'Choisis ton rêve',
  draw_step_one_tips2: 'Appuie sur une carte pour révéler ton destin...',
  draw_step_two_tips1: 'Appuie pour retourner',
  draw_step_two_tips2: 'Appuie pour continuer',
  detail_draw_btn: 'Tirer à nouveau',
  history_page_title: 'Rêves passés',
  detail_page_empty: 'Pas encore de rêve. Essaie d’en attraper un !',
  createFaild: 'Échec',
  tryAgain: 'Appuyer pour réessayer',
} satisfies Namespace<'dream'>;
