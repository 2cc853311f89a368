/*
 * Thai texts for writing, unlocking, changing and deleting posts and for reading their replies.
 * Numbers enter through `%{...}` placeholders, which the translator fills by name; one that gets
 * no value stays visible in the text.
 */
import type { Namespace } from '../texts';

/**
 * The rule text takes `num1` and `num2` separately and computes neither: with 3, 4 and a `cost1`
 * of 5 it promises 3 free posts a day and asks 5 hearts a post from the 4th on. Its template
 * literal keeps the line breaks and indentation.
 */
export default {
  unlockPopup: {
    title: 'ถอดล็อกโพสต์',
    content: 'คุณแน่ใจหรือไม่ว่าต้องการถอดล็อกโพสต์นี้?',
    button2: 'ถอดล็อก',
  },
  changePopup: {
    title: 'เปลี่ยนโพสต์',
    content: 'คุณแน่ใจหรือไม่ว่าต้องการเปลี่ยนโพสต์นี้?',
    button2: 'เปลี่ยน',
  },
  deletePopup: {
    title: 'ลบโพสต์',
    content: 'คุณแน่ใจหรือไม่ว่าต้องการลบโพสต์นี้?',
    button2: 'ลบ',
  },
  welcomeGiftPopup: {
    title: 'ของขวัญต้อนรับ',
    content: 'รับสิทธิ์ถอดล็อกโพสต์ฟรีในช่วง %{days} วันแรก!',
    tips: 'ยังรับเพิ่มได้อีก',
    button: 'ดำเนินการต่อ',
  },
  postRulePopup: {
    title: 'เผยแพร่โพสต์',
    content: `
    แต่ละบัญชีโพสต์ได้ฟรีสูงสุดวันละ %{num1} โพสต์

    ตั้งแต่โพสต์ที่ %{num2} เป็นต้นไปใช้โพสต์ละ %{cost1} หัวใจ
`,
    button2: 'เข้าใจแล้ว',
  },
  commentSorts: [
    { value: 'latest', label: 'ล่าสุด' },
    { value: 'top', label: 'ยอดนิยม' },
  ],
  label1: 'ขออภัย ดูเหมือนเครือข่ายของคุณไม่เสถียร',
  label2: 'กรุณาลองโพสต์อีกครั้ง',
  pageTitle: 'โพสต์ใหม่',
  newPostTips: 'มีโพสต์ใหม่ แตะเพื่อรีเฟรช',
  nonewPostTips: 'ไม่มีโพสต์ใหม่ กรุณาถอดล็อกก่อน',
  trendingTopic: 'หัวข้อที่กำลังมาแรง',
  mentionedCharacters: 'ตัวละครที่กล่าวถึง',
  createButton: 'เผยแพร่',
  free: 'ฟรี',
  replyTo: 'ตอบกลับ',
  viewReplies: 'ดูการตอบกลับ %{count} รายการ',
  hideReplies: 'ซ่อนการตอบกลับ %{count} รายการ',
  totalReplies: 'การตอบกลับ %{count} รายการ',
  replyBtn: 'ตอบกลับ',
  inputPlaceHolder: 'แตะที่นี่เพื่อพูดอะไรสักหน่อย...',
  notShowAgain: 'ไม่ต้องแสดงอีก',
} satisfies Namespace<'createPost'>;
