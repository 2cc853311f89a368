/*
 * Italian tab labels for the store and rewards, with the messages for unavailable and completed
 * ads.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Negozio', value: 'store' },
    { label: 'Ricompensa', value: 'reward' },
  ],
  noAds: 'Spiacenti, al momento non ci sono annunci da guardare',
  reward: { success: 'Grazie per la visione! I tuoi cuori sono stati aggiunti.' },
} satisfies Namespace<'messages'>;
