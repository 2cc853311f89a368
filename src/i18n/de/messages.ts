/*
 * Provides the German shop and reward tabs plus the notices for unavailable and completed ads.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'Shop', value: 'store' },
    { label: 'Belohnungen', value: 'reward' },
  ],
  noAds: 'Leider ist gerade keine Werbung verfügbar',
  reward: { success: 'Danke fürs Ansehen! Die Herzen wurden gutgeschrieben.' },
} satisfies Namespace<'messages'>;
