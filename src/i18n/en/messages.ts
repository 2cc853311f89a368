/**
 * Supplies the English tab labels for the store and reward tabs, plus the two messages around
 * watching an advertisement.
 */
export default {
  storeTabs: [
    { label: 'Store', value: 'store' },
    { label: 'Reward', value: 'reward' },
  ],
  noAds: "Sorry, there's no advertisement to watch right now",
  reward: { success: 'Thanks for watching! Your hearts have been added.' },
} as const;
