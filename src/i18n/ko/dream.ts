/*
 * Supplies the Korean wording for drawing dream cards, from the introduction to the history page.
 * Each dream type takes its id from DREAM_CARD_IDS, so the text stays tied to the shared card id
 * and not to its list position. The draw texts follow the user's steps: confirm the cost, choose a
 * card, flip it and continue.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * title carries an emoji and pageTitle repeats the name without it, so a renamed dream needs both
 * changed. %{cost} in the confirmation must be filled with the price in hearts.
 */
export default {
  intro_page_popup: {
    title: '꿈 뽑기',
    title2: '꿈의 종류',
    tips1: '「꿈 뽑기」를 누르고 카드를 골라 캐릭터의 꿈속 세계로 들어가 보세요.',
    tips2: '여기를 누르면 잠금 해제한 꿈을 다시 볼 수 있어요.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 순수한 사랑의 꿈',
      pageTitle: '순수한 사랑의 꿈',
      desc: '서로의 심장 소리가 느껴지는 포근하고 다정한 꿈이에요.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 추억의 꿈',
      pageTitle: '추억의 꿈',
      desc: '시간을 거슬러 따뜻했던 순간과 잊혀 가던 기억의 조각을 다시 만나요.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ 미래의 꿈',
      pageTitle: '미래의 꿈',
      desc: '미래로 이어지는 꿈이에요. 조용한 소망일 수도, 다가올 예언일 수도 있어요.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 모험의 꿈',
      pageTitle: '모험의 꿈',
      desc: '다른 세계를 나란히 걸으며 모험하는 꿈이에요.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ 욕망의 꿈',
      pageTitle: '욕망의 꿈',
      desc: '숨겨 둔 욕망이 살며시 떠오르는 뜨겁고 은밀한 꿈이에요.',
    },
  ],
  confirm_draw_toast: {
    title: '뽑기 확인',
    content: '카드를 뽑으면 하트를 %{cost}개 사용해요. 계속할까요?',
    tips: '다시 보지 않기',
    button: '뽑기',
  },
  home_title: '꿈',
  home_draw_btn: '꿈 뽑기',
  home_draw_btn_tips: '무료',
  home_history_btn: '지난 꿈',
  draw_step_one_tips1: '꿈을 골라 주세요',
  draw_step_one_tips2: '카드를 눌러 운명을 확인해 보세요...',
  draw_step_two_tips1: '눌러서 뒤집기',
  draw_step_two_tips2: '눌러서 계속하기',
  detail_draw_btn: '다시 뽑기',
  history_page_title: '지난 꿈',
  detail_page_empty: '아직 꿈이 없어요. 지금 하나 뽑아 보세요!',
  createFaild: '실패했어요',
  tryAgain: '눌러서 다시 시도',
} satisfies Namespace<'dream'>;
