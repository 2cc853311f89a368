/*
 * Holds the Dutch store and reward tab labels and the messages about watching adverts for hearts.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Winkel', value: 'store' },
    { label: 'Beloning', value: 'reward' },
  ],
  noAds: 'Sorry, er is nu geen advertentie om te bekijken',
  reward: { success: 'Bedankt voor het kijken! Je harten zijn bijgeschreven.' },
} satisfies Namespace<'messages'>;
