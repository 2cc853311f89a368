/**
 * Names the history page and its two tabs in English, with `value` telling earned from usage.
 */
export default {
  pageTitle: { label: 'History' },
  tabs: [
    { label: 'Earned', value: 'earned' },
    { label: 'Usage', value: 'usage' },
  ],
} as const;
