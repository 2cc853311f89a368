/*
 * Arabic labels of the store's two tabs and the messages around watching an ad.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'المتجر', value: 'store' },
    { label: 'مكافأة', value: 'reward' },
  ],
  noAds: 'عذرًا، لا توجد إعلانات للمشاهدة حاليًا',
  reward: { success: 'شكرًا على المشاهدة! أُضيفت القلوب إلى رصيدك.' },
} satisfies Namespace<'messages'>;
