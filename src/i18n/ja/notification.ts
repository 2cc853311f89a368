/*
 * Holds the Japanese wording of the notification page, from its filter tabs to the reward notices.
 * In the tabs, the Japanese label is for display, while the English value identifies the filter
 * and stays the same when wording changes. Reward notices are grouped by kind, next to labels and
 * button texts they can share.
 */
import type { Namespace } from '../texts';

/**
 * Both popup.label texts begin with a space and have no subject, so the reward must be placed in
 * front of them. Their line break is part of the message.
 */
export default {
  pageTitle: { label: 'つうち' },
  empty: { label: 'つうちはまだありません' },
  tabs: [
    { label: 'すべて', value: 'All' },
    { label: 'お気に入り', value: 'Favorites' },
    { label: 'フォロワー', value: 'Followers' },
    { label: 'システム', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'おめでとうございます！あなたのキャラクターが推薦キャラクターに選ばれました！',
      after:
        '素敵なキャラクターを作っていただき、本当にありがとうございます。私たちはその性格と雰囲気がとても気に入りました。ほかのユーザーもきっと夢中になるはずです！',
      popup: {
        title: '報酬をゲットしました',
        label: ` がアカウントに追加されました。
素敵な創作をありがとうございます。これからも魅力的なキャラクターを楽しみにしています！`,
      },
    },
    share_post: {
      before: 'おめでとうございます！応募した投稿が承認されました！',
      after: '',
      popup: {
        title: '報酬をゲットしました',
        label: ` がアカウントに追加されました。
素敵な創作をありがとうございます。これからも魅力的な投稿を楽しみにしています！`,
      },
    },
    name: '名前',
    reward: '報酬',
    views: '表示回数',
    link: 'リンク',
    discord: { label1: 'Kivotalk の開発者と話しましょう', label2: 'Discord に参加' },
    btn: { claimed: '受け取り済み', claimReward: '報酬をゲット', gotIt: '了解' },
  },
  viewDetails: '詳細を見る',
} satisfies Namespace<'notification'>;
