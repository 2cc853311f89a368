/*
 * Vietnamese wording for the store and reward tabs and for the result of watching an advert; the
 * tab values stay untranslated.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Cửa hàng', value: 'store' },
    { label: 'Phần thưởng', value: 'reward' },
  ],
  noAds: 'Rất tiếc, hiện chưa có quảng cáo nào để xem',
  reward: { success: 'Cảm ơn bạn đã xem! Trái tim đã được cộng vào tài khoản.' },
} satisfies Namespace<'messages'>;
