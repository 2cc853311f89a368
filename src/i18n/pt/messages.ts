/*
 * Supplies Portuguese labels for the store and reward tabs and the messages for rewarded ads, both
 * when none is available and when hearts were added.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Loja', value: 'store' },
    { label: 'Recompensa', value: 'reward' },
  ],
  noAds: 'Desculpe, não há anúncios para assistir no momento',
  reward: { success: 'Agradecemos por assistir! Seus corações foram adicionados.' },
} satisfies Namespace<'messages'>;
