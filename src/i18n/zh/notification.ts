/*
 * Supplies the Traditional Chinese texts of the notification page and its creator rewards. The tab
 * values are capitalized English words and must keep that exact case.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels begin with a space, which separates them from whatever is placed in front;
 * trimming it would join the two.
 */
export default {
  pageTitle: { label: '通知' },
  empty: { label: '目前沒有通知' },
  tabs: [
    { label: '全部', value: 'All' },
    { label: '收藏', value: 'Favorites' },
    { label: '粉絲', value: 'Followers' },
    { label: '系統', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: '恭喜！您的角色獲選為推薦角色！',
      after: '非常感謝您創作出這麼棒的角色。我們超喜歡這個角色的個性與魅力，相信其他使用者也會愛上！',
      popup: {
        title: '獎勵已領取',
        label: ` 已存入您的帳戶。
感謝您的創意，期待您繼續創作更多精彩的角色！`,
      },
    },
    share_post: {
      before: '恭喜！您投稿的貼文已通過審核！',
      after: '',
      popup: {
        title: '獎勵已領取',
        label: ` 已存入您的帳戶。
感謝您的創意，期待您繼續創作更多精彩的貼文！`,
      },
    },
    name: '名稱',
    reward: '獎勵',
    views: '瀏覽次數',
    link: '連結',
    discord: { label1: '與 Kivotalk 開發團隊聊聊', label2: '加入我們的 Discord' },
    btn: { claimed: '已領取', claimReward: '領取獎勵', gotIt: '知道了' },
  },
  viewDetails: '查看詳情',
} satisfies Namespace<'notification'>;
