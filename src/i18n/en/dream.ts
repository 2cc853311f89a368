/*
 * Words the dream card feature in English, from the introduction through drawing and flipping a
 * card to the list of past dreams. The kinds of dream take their ids from `DREAM_CARD_IDS`, so the
 * texts and any other user of that constant share one set of codes. The import is needed at run
 * time, since the ids become values of the exported object.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';

/**
 * Each entry of `dream_types` has two names: `title` with an emoji and `pageTitle` without it, so
 * renaming a dream means editing both. An entry is identified by its `id`, not its wording: 'Dream
 * of Adventure' belongs to `otherworld` and 'Dream of Desire' to `passionate`. The price of a draw
 * comes in through `%{cost}`.
 */
export default {
  intro_page_popup: {
    title: 'Catch a Dream',
    title2: 'Dream Type',
    tips1: 'Tap "Catch a Dream", pick a card, and enter the character\'s dream world.',
    tips2: 'Tap here to revisit your unlocked dreams.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Dream of Pure Love',
      pageTitle: 'Dream of Pure Love',
      desc: 'A soft, tender dream where you can feel each other’s heartbeat.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Dream of Memories',
      pageTitle: 'Dream of Memories',
      desc: 'Step back in time and revisit warm moments and nearly forgotten fragments.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Dream of the Future ',
      pageTitle: 'Dream of the Future',
      desc: 'A dream that leads to the future—a quiet wish or a prophecy yet to come.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Dream of Adventure',
      pageTitle: 'Dream of Adventure',
      desc: 'An adventurous dream where you walk side by side in a different realm.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Dream of Desire',
      pageTitle: 'Dream of Desire',
      desc: 'A passionate, intimate dream where hidden desires quietly rise to the surface.',
    },
  ],
  confirm_draw_toast: {
    title: 'Confirm Draw',
    content: 'Drawing a card will cost %{cost} hearts. Continue?',
    tips: "Don't show Again",
    button: 'Draw',
  },
  home_title: 'Dream',
  home_draw_btn: 'Draw Dream',
  home_draw_btn_tips: 'Free',
  home_history_btn: 'Past Dreams',
  draw_step_one_tips1: 'Choose your dream',
  draw_step_one_tips2: 'Tap a card to reveal your destiny...',
  draw_step_two_tips1: 'Tap to flip',
  draw_step_two_tips2: 'Tap to continue',
  detail_draw_btn: 'Draw Again',
  history_page_title: 'Past Dream',
  detail_page_empty: 'No dreams yet. Try catching one now!',
  createFaild: 'Failed',
  tryAgain: 'Click to try again',
} as const;
