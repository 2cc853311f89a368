/*
 * Supplies the Traditional Chinese texts for drawing dream cards and rereading past dreams. The
 * cards take their ids from the shared DREAM_CARD_IDS, so code can match a card without depending
 * on its translated title.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Each card's title carries an emoji and pageTitle is the same name without it, so a renamed dream
 * needs both changed. The otherworld id goes with the adventure dream, so match cards by id and
 * not by translating the name back.
 */
export default {
  intro_page_popup: {
    title: '捕捉夢境',
    title2: '夢境類型',
    tips1: '點選「捕捉夢境」，挑一張卡牌，走進角色的夢中世界。',
    tips2: '點這裡，重溫你已解鎖的夢境。',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 純愛之夢',
      pageTitle: '純愛之夢',
      desc: '一場柔軟又溫存的夢，你們能感受到彼此的心跳。',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 回憶之夢',
      pageTitle: '回憶之夢',
      desc: '回到從前，重溫那些溫暖的時刻與快被遺忘的片段。',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ 未來之夢',
      pageTitle: '未來之夢',
      desc: '一場通往未來的夢，是悄悄許下的心願，也或許是尚未實現的預言。',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 冒險之夢',
      pageTitle: '冒險之夢',
      desc: '一場充滿冒險的夢，你們在另一個世界並肩同行。',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ 慾望之夢',
      pageTitle: '慾望之夢',
      desc: '一場熾熱而親密的夢，深藏的渴望悄悄浮現。',
    },
  ],
  confirm_draw_toast: {
    title: '確認抽卡',
    content: '抽一張卡牌需花費 %{cost} 顆心，要繼續嗎？',
    tips: '不再顯示',
    button: '抽卡',
  },
  home_title: '夢境',
  home_draw_btn: '捕捉夢境',
  home_draw_btn_tips: '免費',
  home_history_btn: '過往夢境',
  draw_step_one_tips1: '選擇你的夢境',
  draw_step_one_tips2: '點選一張卡牌，揭曉你的命運……',
  draw_step_two_tips1: '點一下翻牌',
  draw_step_two_tips2: '點一下繼續',
  detail_draw_btn: '再抽一次',
  history_page_title: '過往夢境',
  detail_page_empty: '還沒有夢境，現在就去捕捉一個吧！',
  createFaild: '失敗',
  tryAgain: '點一下重試',
} satisfies Namespace<'dream'>;
