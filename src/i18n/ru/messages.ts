/*
 * Labels the store and reward tabs in Russian, with messages for a watched ad and for no ad
 * available.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Магазин', value: 'store' },
    { label: 'Награда', value: 'reward' },
  ],
  noAds: 'К сожалению, сейчас нет рекламы для просмотра',
  reward: { success: 'Спасибо за просмотр! Сердца начислены.' },
} satisfies Namespace<'messages'>;
