/*
 * Thai texts for drawing a dream card, from the introduction through the choice and turning of a
 * card to the history of past dreams. The dream types take their ids from the shared
 * `DREAM_CARD_IDS`, so a card is recognised by its id and its wording can change freely.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * Within a dream type, `title` is `pageTitle` with an emoji in front, so change the two together.
 * The price goes into `confirm_draw_toast.content`: a `cost` of 10 gives "ใช้หัวใจ 10 ดวง". Look
 * that text up by its full path, because the translator fills strings and hands back an object as
 * it is, with `%{cost}` still in it.
 */
export default {
  intro_page_popup: {
    title: 'จับความฝัน',
    title2: 'ประเภทความฝัน',
    tips1: 'แตะ "จับความฝัน" เลือกไพ่หนึ่งใบ แล้วเข้าสู่โลกแห่งความฝันของตัวละครได้เลยนะคะ',
    tips2: 'แตะที่นี่เพื่อย้อนดูความฝันที่ปลดล็อกแล้ว',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 ความฝันแห่งรักบริสุทธิ์',
      pageTitle: 'ความฝันแห่งรักบริสุทธิ์',
      desc: 'ความฝันอันนุ่มนวลอ่อนโยน ที่ต่างสัมผัสได้ถึงเสียงหัวใจของกันและกัน',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 ความฝันแห่งความทรงจำ',
      pageTitle: 'ความฝันแห่งความทรงจำ',
      desc: 'ย้อนเวลากลับไปหาช่วงเวลาอันอบอุ่นและเศษเสี้ยวที่เกือบลืมเลือน',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ ความฝันแห่งอนาคต',
      pageTitle: 'ความฝันแห่งอนาคต',
      desc: 'ความฝันที่พาไปสู่วันข้างหน้า อาจเป็นคำอธิษฐานเงียบๆ หรือคำทำนายที่รอวันเป็นจริง',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 ความฝันแห่งการผจญภัย',
      pageTitle: 'ความฝันแห่งการผจญภัย',
      desc: 'ความฝันสุดตื่นเต้น ที่คุณได้เดินเคียงข้างกันในอีกโลกหนึ่ง',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ ความฝันแห่งความปรารถนา',
      pageTitle: 'ความฝันแห่งความปรารถนา',
      desc: 'ความฝันอันเร่าร้อนและใกล้ชิด ที่ความปรารถนาซึ่งซ่อนไว้ค่อยๆ เผยออกมา',
    },
  ],
  confirm_draw_toast: {
    title: 'ยืนยันการจั่วไพ่',
    content: 'การจั่วไพ่หนึ่งใบใช้หัวใจ %{cost} ดวง ต้องการดำเนินการต่อไหมคะ？',
    tips: 'ไม่ต้องแสดงอีก',
    button: 'จั่วไพ่',
  },
  home_title: 'ความฝัน',
  home_draw_btn: 'จับความฝัน',
  home_draw_btn_tips: 'ฟรี',
  home_history_btn: 'ความฝันที่ผ่านมา',
  draw_step_one_tips1: 'เลือกความฝันของคุณ',
  draw_step_one_tips2: 'แตะไพ่หนึ่งใบเพื่อเผยโชคชะตาของคุณ...',
  draw_step_two_tips1: 'แตะเพื่อพลิกไพ่',
  draw_step_two_tips2: 'แตะเพื่อไปต่อ',
  detail_draw_btn: 'จั่วอีกครั้ง',
  history_page_title: 'ความฝันที่ผ่านมา',
  detail_page_empty: 'ยังไม่มีความฝัน ลองจับความฝันตอนนี้เลยไหมคะ？',
  createFaild: 'ไม่สำเร็จ',
  tryAgain: 'แตะเพื่อลองอีกครั้ง',
} satisfies Namespace<'dream'>;
