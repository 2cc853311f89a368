/*
 * Traditional Chinese text for the post feed shared with the user's characters, including topic
 * categories, sort choices and the posting rules.
 */
import type { Namespace } from '../texts';

/**
 * In the rules num1 is the maximum number of characters, num2 the free posts per day, cost1 the
 * price of a post and cost2 the price of an unlock. With num2 = 3 the text promises three free
 * posts and a charge from the fourth, the 4 being literal. Both content strings begin with a line
 * break.
 */
export default {
  pageListTitle: { label: '貼文' },
  empty: { label: '這裡還沒有貼文。' },
  input1: { placeholder: '只有角色看得到您的貼文，想說什麼就盡情分享吧💗' },
  trendingCategories: [
    { name: '休閒', emoji: '🥂', value: 'Casual' },
    { name: '有趣', emoji: '😂', value: 'Funny' },
    { name: '浪漫', emoji: '💓', value: 'Romantic' },
    { name: '安慰', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: '最熱門話題', value: 'popular' },
    { label: '最新話題', value: 'recent' },
  ],
  rulePostPopup: {
    title: '貼文規則',
    label1: '功能介紹：',
    content1: `
    1. 您可以在貼文中分享任何事。只有您的角色看得到，他們也會來留言。

    2. 您的角色也會發布貼文。解鎖後即可閱讀，還能留言繼續聊下去。

    3. 想得到某位角色的回應嗎？在貼文中用「@」提及該角色，就會收到回覆。
`,
    label2: '詳細規則',
    content2: `
    1. 免費與付費貼文：您每天可免費發布 %{num2} 則貼文。從第 4 則起，每則需花費 %{cost1} 顆愛心。

    2. 重新整理與解鎖：每次重新整理，您的角色會發布 3 則新貼文。免費解鎖次數用完後，解鎖每則貼文需花費 %{cost2} 顆愛心。

    3. 未解鎖的貼文：未解鎖的貼文超過 3 則時，重新整理不會出現新貼文。請先解鎖或刪除部分貼文。

    4. 角色管理：最多可有 %{num1} 位角色在這裡發文和留言。點選右上角的角色按鈕即可選擇。`,
    button: '知道了',
  },
  trendingTopics: '熱門話題',
  talked: '次討論',
  is_recommended: '為你',
  whoCanPost: '誰可以發文',
  seatAvailable: '名額',
  aiCanSee: 'AI 之間可以互相留言。',
  aiCanSeeButton: '儲存',
  fromRefresh: '來自重新整理',
} satisfies Namespace<'community'>;
