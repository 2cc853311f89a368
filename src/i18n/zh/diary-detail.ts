/*
 * Supplies the Traditional Chinese texts of the diary page: unlocking, the three relationship
 * stages, a short guide to the kinds of diary and the long rules. In diaryRules, a heading and its
 * body share a number, as label_21 and content_21 do.
 */
import type { Namespace } from '../texts';

/**
 * The rules are plain prose, so figures such as 20 hearts must be edited here by hand when they
 * change. By the text, six messages to a character yesterday can earn today's free diary, while
 * five cannot.
 */
export default {
  pageTitle: { title: '%{MYCODE} 的日記' },
  button: { label: '開始聊天' },
  unlockDiary: { title: '解鎖日記', content: '確定要解鎖這一天的日記嗎？', button: '解鎖' },
  diaryConfig: {
    crush: '%{char} 的暗戀日記——說不出口的心跳',
    lover: '%{char} 的戀人日記——同頻的心跳',
    partner: '%{char} 的伴侶日記——交織的時光',
  },
  diaryGuide: [
    { id: 1, title: '鎖定日記', label: '從日常對話中獲得，需解鎖後才能閱讀。' },
    { id: 2, title: '普通日記', label: '從日常對話中獲得，可以立即閱讀。' },
    { id: 3, title: '特別日記', label: '提升親密度等級才能解鎖的稀有日記。' },
  ],
  diaryRules: {
    title: '日記規則',
    label_11: '1. 日記產生規則',
    content_11: `您每天可獲得 1 篇免費日記，由前一天收到您超過 5 則訊息的角色撰寫。
- 時間：日記於每天上午 10:00 至中午 12:00 之間寫成，完成後我們會通知您。
- 順序：收到您最多訊息的角色優先。`,
    label_21: '2. 如何解鎖日記',
    content_21: `- 方式：在日曆中選擇尚未解鎖的日期，花費 20 顆愛心即可解鎖當天的日記。
- 條件：您在該日期的前一天，曾傳送至少 1 則訊息給該角色。
- 期限：沒有期限，日後隨時都能解鎖。`,
    label_31: '3. 特別日記',
    content_31:
      '隨著您與角色的關係加深，特別日記就會出現。共有三個階段：暗戀 → 戀人 → 伴侶。繼續聊天，邁向下一個階段吧！',
    label_41: '4. 特別日記與普通日記',
    content_41: `- 同一天：當天若有特別日記，將取代普通日記。
- 已解鎖：即使先前已解鎖普通日記，您仍可獲得特別日記。`,
    label_51: '5. 免費日記與付費日記',
    content_51: `- 依序遞補：若您已付費解鎖第一順位角色的日記，免費日記將改由訊息數第二多的角色撰寫，依此類推。
- 沒有免費日記：若這些角色的日記您都已付費解鎖，當天就不會有免費日記。
- 更多日記：除了 1 篇免費日記外，其餘每篇需花費 20 顆愛心。`,
  },
  nodiary: '%{MYCODE} 今天沒有寫日記。',
  congratulations: '恭喜！',
  check: '查看',
  diaryUnlocked: '日記已解鎖。',
  diaryLockedFaild: '日記解鎖失敗，請再試一次。',
  typeDiary: '日記類型',
  specialDiaryTips: '我為您留了一篇特別日記。',
} satisfies Namespace<'diaryDetail'>;
