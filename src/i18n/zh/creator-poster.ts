/*
 * Supplies the Traditional Chinese texts of a creator's weekly poster: six metrics, three
 * explanatory popups and the labels of the report. Each metric repeats its property name in key,
 * so an entry handed on alone can still be identified.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks inside the backtick strings are part of the text, so their continuation lines carry
 * no indentation. content5 words the growth formula: 30 new this week after 10 last week gives 2 ×
 * 20 ÷ 40 = 1, or 100%.
 */
export default {
  chats: { label: '聊天輪次', key: 'chats', desc: '角色新增的聊天輪次' },
  chars: { label: '角色數', key: 'chars', desc: '新建立的角色數量' },
  views: { label: '曝光量', key: 'views', desc: '角色在各個頁面新增的曝光次數' },
  users: { label: '用戶數', key: 'users', desc: '開始與您的角色聊天的新用戶人數' },
  follower: { label: '粉絲', key: 'follower', desc: '新增的粉絲人數' },
  favorites: { label: '收藏數', key: 'favorites', desc: '新增的收藏次數' },
  overviewPopup: {
    title: '總覽',
    content1: '本頁顯示您過去一週六項核心指標的成長情形與全球排名。',
    label1: '指標定義',
    content2: `1. 粉絲：您新增的粉絲人數。
2. 聊天輪次：與您的角色聊天時新增的訊息數。
3. 角色數：您新建立的角色數量。
4. 曝光量：您的角色在所有頁面上顯示的次數。
5. 用戶數：開始與您的角色聊天的新用戶人數，每位用戶只計算一次。
6. 收藏數：您的角色被加入收藏的次數。`,
    label2: '雷達圖',
    content3: '圖表由內而外分為四個層級：0%、50%、75% 和 99%。\n',
    content4: `1. 淺粉色區域是所有用戶的平均值。
2. 深粉色標記是您所在的位置，越靠外圈表現越好。`,
    label3: '成長率計算方式',
    content5:
      '下方的百分比是與上週相比的成長率：2 ×（本週新增數 − 上週新增數）÷（|本週新增數| + |上週新增數|）',
  },
  top3CharactersPopup: {
    title: '熱門角色看板說明',
    content1: '這裡顯示您聊天與收藏綜合表現前三名的角色，以及他們近期的成長幅度。',
    label1: '排名規則',
    content2: `1. 排名依據為「總對話數」與「總收藏數」。
2. 數字旁的箭頭表示本期上升或下降的幅度。`,
    label2: '數值顯示方式',
    content3: `1. 未滿 100：顯示實際數字。
2. 100 – 999：顯示「99+」。
3. 1000 以上：顯示「999+」。`,
  },
  trendingCharactersPopup: {
    title: '人氣新秀角色',
    content1: '這裡顯示您表現最亮眼的新角色。',
    label1: '入選資格',
    content2: '您在本期建立的公開角色中，表現最好的一位。',
    label2: '排名依據',
    content3: '以新增的聊天輪次為主。',
    label3: '顯示資訊',
    content4: `1. 聊天輪次：本期新增的聊天輪次。
2. 排名：該角色在所有新公開角色中的位置，百分比越小表現越好。`,
  },
  weeklyReport: '週報',
  overview: '總覽',
  average: '平均',
  yourData: '您的數據',
  overRate: '超過 %{rate} 的用戶',
  top3Characters: '前 %{rankNum} 名角色',
  trendingCharacters: '人氣新秀角色',
  notrending: '本週沒有人氣新秀角色。\n繼續創作吧！',
} satisfies Namespace<'creatorPoster'>;
