/*
 * Supplies the Japanese wording for the store and reward tabs and for watching ads.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'ストア', value: 'store' },
    { label: '報酬', value: 'reward' },
  ],
  noAds: '申し訳ありません。現在視聴できる広告はありません',
  reward: { success: 'ご視聴ありがとうございます！ハートをゲットしました。' },
} satisfies Namespace<'messages'>;
