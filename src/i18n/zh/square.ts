/*
 * Supplies the Traditional Chinese texts of the home tabs, the rankings and their rules. The tab
 * lists pair a translated label with a fixed value, so a label can be reworded freely while its
 * value must stay.
 */
import type { Namespace } from '../texts';

/**
 * Blank lines inside rankRules.content are kept as blank lines between the rules. Times are
 * spelled out as Japan time, 11:00, and are not converted to the reader's zone.
 */
export default {
  home_tabs3: [
    { label: '👣 追蹤', value: 'following' },
    { label: '👍 推薦', value: 'recommend' },
    { label: '🔥 熱門', value: 'popular' },
  ],
  cate3: [
    { label: '全部', value: 'total_msg' },
    { label: '趨勢', value: 'week_msg' },
    { label: '粉絲', value: 'total_follower' },
  ],
  cate4: [
    { label: '角色', value: 'character' },
    { label: '創作者', value: 'creator' },
  ],
  cate1: {
    items: [
      { label: '全部', value: 'all' },
      { label: '日榜', value: 'day' },
      { label: '週榜', value: 'week' },
      { label: '月榜', value: 'month' },
    ],
  },
  empty: { label: '找不到您要找的角色。', btnTxt: '建立一個' },
  popupBanner: {
    title: '更新時間',
    label1: '全部：每 3 個月的 1 日上午 11:00（日本標準時間）更新',
    label2: '日榜：每天上午 11:00（日本標準時間）更新',
    label3: '週榜：每週一上午 11:00（日本標準時間）更新',
    label4: '月榜：每月 1 日上午 11:00（日本標準時間）更新',
  },
  rankRules: {
    title: '創作者排行榜規則',
    content: `1. 創作者排行榜共有三種：全部、趨勢和粉絲。

2. 全部：每天東京時間 11:00 更新。依更新前角色累積的聊天總數，列出前 20 名創作者。

3. 趨勢：每天東京時間 11:00 更新。依過去一天內角色聊天數的成長量，列出前 20 名創作者。

4. 粉絲：每天東京時間 11:00 更新。依粉絲人數列出前 20 名創作者。

5. 僅計算與公開角色的聊天。`,
  },
  nofollowData: '還沒有內容，快去追蹤更多創作者吧！',
  foryou: '為你',
  chat: '聊天',
  characters: '角色',
  followers: '粉絲',
} satisfies Namespace<'square'>;
