/*
 * Traditional Chinese text for writing posts, unlocking, replacing or deleting them, and reading
 * their replies.
 */
import type { Namespace } from '../texts';

/**
 * Here num1 is the daily number of free posts and num2 the first paid one, so num1 = 3 goes with
 * num2 = 4. The community rules use the same names differently, which means the two sets of values
 * can't be shared. The %{count} replies texts exist in three forms: view, hide and plain total.
 */
export default {
  unlockPopup: { title: '解鎖貼文', content: '確定要解鎖這則貼文嗎？', button2: '解鎖' },
  changePopup: { title: '更換貼文', content: '確定要更換這則貼文嗎？', button2: '更換' },
  deletePopup: { title: '刪除貼文', content: '確定要刪除這則貼文嗎？', button2: '刪除' },
  welcomeGiftPopup: {
    title: '迎新禮物',
    content: '前 %{days} 天可領取免費額度，用來解鎖貼文！',
    tips: '明天還能再領取',
    button: '繼續',
  },
  postRulePopup: {
    title: '發布貼文',
    content: `
      每個帳戶每天最多可免費發布 %{num1} 則貼文。

      從第 %{num2} 則起，每則貼文需花費 %{cost1} 顆愛心。
`,
    button2: '知道了',
  },
  commentSorts: [
    { value: 'latest', label: '最新' },
    { value: 'top', label: '熱門' },
  ],
  label1: '抱歉，您的網路似乎不太穩定。',
  label2: '請重新發布一次。',
  pageTitle: '新貼文',
  newPostTips: '有新貼文，點一下重新整理。',
  nonewPostTips: '沒有新貼文，請先解鎖。',
  trendingTopic: '熱門話題',
  mentionedCharacters: '提及的角色',
  createButton: '發布',
  free: '免費',
  replyTo: '回覆',
  viewReplies: '查看 %{count} 則回覆',
  hideReplies: '隱藏 %{count} 則回覆',
  totalReplies: '%{count} 則回覆',
  replyBtn: '回覆',
  inputPlaceHolder: '點這裡說點什麼……',
  notShowAgain: '不再顯示',
} satisfies Namespace<'createPost'>;
