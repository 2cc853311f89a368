/*
 * Supplies the Japanese text for writing posts and replying to them: confirmations for unlocking,
 * changing and deleting, a welcome gift, the posting rule and the reply counters.
 */
import type { Namespace } from '../texts';

/**
 * In postRulePopup, num1 is the number of free posts a day and num2 the first post that costs
 * hearts, so num2 has to be one higher: with num1 at 3, num2 must be 4. In community.ts num2 means
 * the free count instead, so the same arguments do not fit both texts.
 */
export default {
  unlockPopup: { title: '投稿のロックを解除', content: 'この投稿のロックを解除しますか？', button2: '解除' },
  changePopup: { title: '投稿を変更', content: 'この投稿を変更しますか？', button2: '変更' },
  deletePopup: { title: '投稿を削除', content: 'この投稿を削除しますか？', button2: '削除' },
  welcomeGiftPopup: {
    title: 'ウェルカムギフト',
    content: '無料クレジットをゲットして、新しい投稿を解除しましょう！',
    tips: '明日も受け取れます',
    button: '続ける',
  },
  postRulePopup: {
    title: '投稿を公開',
    content: `
    各アカウントは、1日%{num1}件まで無料で投稿できます。

    %{num2}件目からは、1件につき %{cost1} ハートが必要です。
`,
    button2: '了解',
  },
  commentSorts: [
    { value: 'latest', label: '最新' },
    { value: 'top', label: '人気' },
  ],
  label1: '申し訳ありません。通信が不安定なようです。',
  label2: 'もう一度投稿してください。',
  pageTitle: '新しい投稿',
  newPostTips: '新しい投稿があります。タップして更新',
  nonewPostTips: '新しい投稿はありません。先に解除してください。',
  trendingTopic: 'トレンドトピック',
  mentionedCharacters: 'メンションしたキャラクター',
  createButton: '投稿',
  free: '無料',
  replyTo: '返信先',
  viewReplies: '%{count}件の返信を表示',
  hideReplies: '%{count}件の返信を非表示',
  totalReplies: '%{count}件の返信',
  replyBtn: '返信',
  inputPlaceHolder: 'タップしてコメントを入力…',
  notShowAgain: '今後表示しない',
} satisfies Namespace<'createPost'>;
