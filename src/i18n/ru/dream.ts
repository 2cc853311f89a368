/*
 * Supplies the Russian texts for drawing a dream card: the introduction, the kinds of dream, the
 * price prompt, the steps of the draw and the list of past dreams. The card ids come from
 * DREAM_CARD_IDS rather than being typed here, so a text stays tied to its card through the shared
 * constant.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * The id fields are codes and keep their English type, while title, pageTitle and desc are free to
 * differ. Translated maps a tuple index by index, so if the English list is a tuple, the cards
 * must also stay in its order. Each title starts with an emoji that pageTitle leaves out. Keys
 * such as createFaild are part of the checked shape and cannot be respelled here alone.
 */
export default {
  intro_page_popup: {
    title: 'Поймай сон',
    title2: 'Типы снов',
    tips1: 'Нажми «Поймать сон», выбери карту и войди в мир снов персонажа.',
    tips2: 'Нажми сюда, чтобы вернуться к разблокированным снам.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Сон о чистой любви',
      pageTitle: 'Сон о чистой любви',
      desc: 'Тихий, нежный сон, в котором слышно, как бьются два сердца.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Сон воспоминаний',
      pageTitle: 'Сон воспоминаний',
      desc: 'Вернись в прошлое — к теплым мгновениям и почти забытым воспоминаниям.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Сон о будущем',
      pageTitle: 'Сон о будущем',
      desc: 'Сон, ведущий в будущее, — тихое желание или еще не сбывшееся пророчество.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Сон о приключениях',
      pageTitle: 'Сон о приключениях',
      desc: 'Полный приключений сон, в котором вы вдвоем идете по иному миру.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Сон желания',
      pageTitle: 'Сон желания',
      desc: 'Страстный, сокровенный сон, в котором тихо пробуждаются тайные желания.',
    },
  ],
  confirm_draw_toast: {
    title: 'Вытянуть карту?',
    content: 'Карта стоит %{cost} сердец. Продолжить?',
    tips: 'Больше не показывать',
    button: 'Вытянуть',
  },
  home_title: 'Сон',
  home_draw_btn: 'Поймать сон',
  home_draw_btn_tips: 'Бесплатно',
  home_history_btn: 'Прошлые сны',
  draw_step_one_tips1: 'Выбери свой сон',
  draw_step_one_tips2: 'Нажми на карту и узнай свою судьбу...',
  draw_step_two_tips1: 'Нажми, чтобы перевернуть',
  draw_step_two_tips2: 'Нажми, чтобы продолжить',
  detail_draw_btn: 'Вытянуть еще',
  history_page_title: 'Прошлые сны',
  detail_page_empty: 'Снов пока нет. Попробуй поймать первый!',
  createFaild: 'Не удалось',
  tryAgain: 'Нажми, чтобы повторить',
} satisfies Namespace<'dream'>;
