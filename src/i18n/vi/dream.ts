/*
 * Vietnamese wording for drawing a dream card, revealing it and browsing earlier dreams. Unlike a
 * type import, DREAM_CARD_IDS is needed at run time, because its values become the ids of the
 * dream types. Taking them from one shared constant keeps the translated entries tied to the same
 * cards whatever the language.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Each dream type has two names: title begins with an emoji, pageTitle is the same name without
 * it. Change both when renaming a dream. Match entries by id rather than by position or title,
 * since the titles are translated. The draw confirmation states its price through %{cost}, so the
 * amount has to be supplied when the text is displayed. The draw_step keys follow the order of the
 * flow: choose a card, flip it, then continue.
 */
export default {
  intro_page_popup: {
    title: 'Bắt lấy giấc mơ',
    title2: 'Loại giấc mơ',
    tips1: 'Nhấn “Bắt lấy giấc mơ”, chọn một lá bài và bước vào thế giới trong mơ của nhân vật.',
    tips2: 'Nhấn vào đây để xem lại những giấc mơ bạn đã mở khóa.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 Giấc mơ tình yêu trong sáng',
      pageTitle: 'Giấc mơ tình yêu trong sáng',
      desc: 'Một giấc mơ êm đềm, dịu dàng, nơi hai người cảm nhận được nhịp tim của nhau.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 Giấc mơ hoài niệm',
      pageTitle: 'Giấc mơ hoài niệm',
      desc: 'Ngược dòng thời gian, tìm về những khoảnh khắc ấm áp và những mảnh ghép tưởng đã lãng quên.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ Giấc mơ tương lai',
      pageTitle: 'Giấc mơ tương lai',
      desc: 'Một giấc mơ dẫn đến tương lai, là điều ước thầm lặng hay lời tiên tri chưa ứng nghiệm.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 Giấc mơ phiêu lưu',
      pageTitle: 'Giấc mơ phiêu lưu',
      desc: 'Một giấc mơ đầy phiêu lưu, nơi hai người sánh bước bên nhau ở một thế giới khác.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ Giấc mơ khát khao',
      pageTitle: 'Giấc mơ khát khao',
      desc: 'Một giấc mơ nồng nàn, gần gũi, nơi những khát khao thầm kín lặng lẽ trỗi dậy.',
    },
  ],
  confirm_draw_toast: {
    title: 'Xác nhận rút bài',
    content: 'Rút một lá bài sẽ tốn %{cost} trái tim. Bạn có muốn tiếp tục không?',
    tips: 'Không hiện lại',
    button: 'Rút bài',
  },
  home_title: 'Giấc mơ',
  home_draw_btn: 'Rút bài giấc mơ',
  home_draw_btn_tips: 'Miễn phí',
  home_history_btn: 'Giấc mơ đã qua',
  draw_step_one_tips1: 'Hãy chọn giấc mơ của bạn',
  draw_step_one_tips2: 'Nhấn vào một lá bài để hé lộ định mệnh của bạn...',
  draw_step_two_tips1: 'Nhấn để lật',
  draw_step_two_tips2: 'Nhấn để tiếp tục',
  detail_draw_btn: 'Rút lần nữa',
  history_page_title: 'Giấc mơ đã qua',
  detail_page_empty: 'Chưa có giấc mơ nào. Hãy thử bắt lấy một giấc mơ ngay!',
  createFaild: 'Không thành công',
  tryAgain: 'Nhấn để thử lại',
} satisfies Namespace<'dream'>;
