/*
 * Polish texts for the store and reward tabs and for watching ads to earn hearts.
 */
import type { Namespace } from '../texts';

/**
 * reward.success says the hearts are already on the account, so it fits only once they have been
 * credited.
 */
export default {
  storeTabs: [
    { label: 'Sklep', value: 'store' },
    { label: 'Nagroda', value: 'reward' },
  ],
  noAds: 'Niestety, nie ma teraz żadnej reklamy do obejrzenia',
  reward: { success: 'Dziękujemy za obejrzenie! Serca są już na Twoim koncie.' },
} satisfies Namespace<'messages'>;
