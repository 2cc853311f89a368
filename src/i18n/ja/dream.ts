/*
 * Supplies the Japanese text of a dream card feature: an introduction, five dream types, the steps
 * of drawing a card and the list of past dreams. DREAM_CARD_IDS is a run-time import, unlike the
 * type-only one beside it, because each dream type takes its id from that shared table instead of
 * repeating it here.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * The id ties an entry to its card, so wording can change freely while the constant stays with its
 * entry; otherworld, for example, belongs to 冒険の夢. title and pageTitle hold the same name with and
 * without the emoji, so a rename touches both. %{cost} in the draw confirmation is the price in
 * hearts.
 */
export default {
  intro_page_popup: {
    title: '夢をつかまえる',
    title2: '夢の種類',
    tips1: '「夢をつかまえる」をタップしてカードを選び、キャラクターの夢の世界へ入りましょう。',
    tips2: 'ここをタップすると、解除した夢をもう一度見られます。',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 純愛の夢',
      pageTitle: '純愛の夢',
      desc: 'お互いの鼓動を感じられる、やわらかく優しい夢です。',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 思い出の夢',
      pageTitle: '思い出の夢',
      desc: '時をさかのぼり、あたたかなひとときや忘れかけた記憶のかけらをたどります。',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ 未来の夢',
      pageTitle: '未来の夢',
      desc: '未来へと続く夢です。ひそかな願いか、いつか訪れる予言かもしれません。',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 冒険の夢',
      pageTitle: '冒険の夢',
      desc: '異世界をふたり並んで歩く、冒険に満ちた夢です。',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ 欲望の夢',
      pageTitle: '欲望の夢',
      desc: '秘めた欲望が静かに浮かび上がる、情熱的で親密な夢です。',
    },
  ],
  confirm_draw_toast: {
    title: 'カードを引く',
    content: 'カードを引くにはハート%{cost}個が必要です。続けますか？',
    tips: '今後表示しない',
    button: '引く',
  },
  home_title: '夢',
  home_draw_btn: '夢をつかまえる',
  home_draw_btn_tips: '無料',
  home_history_btn: '過去の夢',
  draw_step_one_tips1: '夢を選んでください',
  draw_step_one_tips2: 'カードをタップして運命を確かめよう…',
  draw_step_two_tips1: 'タップしてめくる',
  draw_step_two_tips2: 'タップして次へ進む',
  detail_draw_btn: 'もう一度引く',
  history_page_title: '過去の夢',
  detail_page_empty: '夢はまだありません。さっそくつかまえてみましょう！',
  createFaild: '失敗しました',
  tryAgain: 'タップして再試行',
} satisfies Namespace<'dream'>;
