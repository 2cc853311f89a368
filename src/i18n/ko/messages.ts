/*
 * Supplies the Korean store and reward tab labels and the texts around watching ads.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: '스토어', value: 'store' },
    { label: '보상', value: 'reward' },
  ],
  noAds: '죄송합니다. 지금은 시청할 수 있는 광고가 없습니다',
  reward: { success: '시청해 주셔서 감사합니다! 하트가 지급되었습니다.' },
} satisfies Namespace<'messages'>;
