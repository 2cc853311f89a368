/*
 * Supplies the Japanese wording for the discovery and ranking pages. Its tab lists pair a
 * displayed label with a value that identifies the choice, so labels can be reworded while values
 * stay fixed. The cate1 list sits one level deeper, under items, unlike the other lists.
 */
import type { Namespace } from '../texts';

/**
 * Update times are plain text in Japan time and must follow the real schedule. In rankRules, 全て
 * ranks by total chats and トレンド by newly added ones: a creator with 500 chats, 20 of them new,
 * counts as 500 in the first and 20 in the second.
 */
export default {
  home_tabs3: [
    { label: '👣 フォロー中', value: 'following' },
    { label: '👍 推薦', value: 'recommend' },
    { label: '🔥 人気', value: 'popular' },
  ],
  cate3: [
    { label: '全て', value: 'total_msg' },
    { label: 'トレンド', value: 'week_msg' },
    { label: 'フォロワー', value: 'total_follower' },
  ],
  cate4: [
    { label: 'キャラクター', value: 'character' },
    { label: 'クリエイター', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: '全て', value: 'all' },
      { label: '日間', value: 'day' },
      { label: '週間', value: 'week' },
      { label: '月間', value: 'month' },
    ],
  },
  empty: { label: 'お探しのキャラクターは見つかりませんでした。', btnTxt: '作成する' },
  popupBanner: {
    title: '更新スケジュール',
    label1: '全て: 毎3ヶ月1日の午前11時（日本時間）に更新',
    label2: '毎日: 毎日午前11時（日本時間）に更新',
    label3: '毎週: 毎週月曜日の午前11時（日本時間）に更新',
    label4: '毎月: 毎月1日の午前11時（日本時間）に更新',
  },
  rankRules: {
    title: 'クリエイターランキングのルール',
    content: `1. クリエイターランキングには「全て」「トレンド」「フォロワー」の3種類があります。

2. 全て：毎日、東京時間11:00に更新されます。更新時点までのキャラクターの累計チャット数をもとに、上位20名のクリエイターを表示します。

3. トレンド：毎日、東京時間11:00に更新されます。過去1日間のキャラクターのチャット増加数をもとに、上位20名のクリエイターを表示します。

4. フォロワー：毎日、東京時間11:00に更新されます。フォロワー数をもとに、上位20名のクリエイターを表示します。

5. 集計の対象は、公開キャラクターとのチャットのみです。`,
  },
  nofollowData: 'コンテンツはまだありません。クリエイターをもっとフォローしましょう！',
  foryou: 'あなたのため',
  chat: 'チャット',
  characters: 'キャラクター',
  followers: 'フォロワー',
} satisfies Namespace<'square'>;
