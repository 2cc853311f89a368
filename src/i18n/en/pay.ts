/**
 * Supplies the English texts for buying hearts, for failed or unfinished payments and for a top-up
 * event. heartsWillFollow and paymentOpen must stay distinct: the first tells a user who has paid
 * not to pay again, the second tells a user that the order is still unpaid. The parts %{range} and
 * %{rate} are slots to be filled by name, so a rewording has to keep them letter for letter. The
 * period inside rules.content is plain text and has to be edited by hand, unlike the one in
 * eventDuration.
 */
export default {
  billingUnavailable: {
    title: 'Purchase unavailable',
    content: 'Please update your Google Play Store to the latest version and try again.',
  },
  iapNotAvailable: { title: 'Purchase failed', content: 'Please check your network or device settings.' },
  heartsWillFollow: {
    title: 'Payment received',
    content: 'Your hearts will follow as soon as it is confirmed. There is no need to pay again.',
  },
  paymentOpen: {
    title: 'Payment still open',
    content: 'This order is not paid yet. Your hearts will come once the payment is made.',
  },
  waitsForAnotherAccount:
    'This pack is waiting for another account on this device. Please choose another one.',
  rules: {
    title: 'Cumulative Top-Up Event Rules',
    content: `1. Event period: Feb 13, 2026 – Feb 25, 2026.
2. Only "Hearts" that you actually buy count toward the cumulative total. Bonus "Hearts" from the "100%MORE" offer or other promotions do not count.
3. Monthly pass purchases do not count.
4. Each reward can be claimed only once.`,
    button: 'Got it',
  },
  watchAds: 'Watch Ads',
  eventDuration: 'Event Duration:%{range}',
  bigMore: 'BIG SALE %{rate}',
  topUpEvent: 'Cumulative Top-Up Event',
  totalTopUp: 'To next reward',
  claimBtn: 'Claim',
} as const;
