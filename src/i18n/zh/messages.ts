/*
 * Supplies the Traditional Chinese texts of the store and reward tabs and of watching ads.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: '商店', value: 'store' },
    { label: '獎勵', value: 'reward' },
  ],
  noAds: '抱歉，目前沒有可觀看的廣告',
  reward: { success: '感謝觀看！愛心已存入您的帳戶。' },
} satisfies Namespace<'messages'>;
