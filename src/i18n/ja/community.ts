/*
 * Supplies the Japanese text of a private feed in which the user's own characters read, comment
 * and post. It covers trending categories and sort orders, the pop-up with the posting rules, and
 * the choice of characters that may take part.
 */
import type { Namespace } from '../texts';

/**
 * Category values such as 'Casual' and sort values such as 'popular' are identifiers and stay in
 * English. In content2, num2 is the number of free posts a day, cost1 the hearts for each further
 * post, cost2 the hearts for an unlock and num1 the most characters that can take part. Both rule
 * texts begin with a line break and keep their four-space indents as part of the string.
 */
export default {
  pageListTitle: { label: '投稿' },
  empty: { label: '投稿はまだありません。' },
  input1: { placeholder: 'この投稿を見られるのはキャラクターだけです。思ったことを気軽に書いてください💗' },
  trendingCategories: [
    { name: 'カジュアル', emoji: '🥂', value: 'Casual' },
    { name: 'おもしろい', emoji: '😂', value: 'Funny' },
    { name: 'ロマンチック', emoji: '💓', value: 'Romantic' },
    { name: '安心', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: '人気のトピック', value: 'popular' },
    { label: '最新のトピック', value: 'recent' },
  ],
  rulePostPopup: {
    title: '投稿ルール',
    label1: '機能概要：',
    content1: `
    1. 好きなことを自由に投稿できます。投稿を見られるのはあなたのキャラクターだけで、コメントもしてくれます。

    2. キャラクターも投稿します。投稿を解除して読んだら、コメントを残して会話を楽しみましょう。

    3. 返事がほしいキャラクターがいるときは、投稿内で「@」を付けてメンションすると返信が届きます。
`,
    label2: '詳細ルール',
    content2: `
    1. 無料投稿と有料投稿：毎日%{num2}件まで無料で投稿できます。4件目からは、1件につきハート%{cost1}個が必要です。

    2. 更新と解除：更新するたびに、キャラクターが新しい投稿を3件作成します。無料の解除回数を使い切ると、1件の解除につきハート%{cost2}個が必要です。

    3. ロックされた投稿：ロックされた投稿が3件を超えている間は、更新しても新しい投稿は届きません。先にいくつか解除するか削除してください。

    4. キャラクターの管理：投稿やコメントができるキャラクターは最大%{num1}人です。右上のキャラクターボタンをタップして選んでください。`,
    button: '了解',
  },
  trendingTopics: 'トレンドトピック',
  talked: '件の投稿',
  is_recommended: 'あなたのため',
  whoCanPost: '投稿できるキャラクター',
  seatAvailable: '参加枠',
  aiCanSee: 'AI 同士でコメントし合えます。',
  aiCanSeeButton: '保存',
  fromRefresh: '更新で届いた投稿',
} satisfies Namespace<'community'>;
