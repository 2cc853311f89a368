/**
 * Gives the message assistant page its English title and the sentence for an empty list.
 */
export default {
  pageTitle: { label: 'Message Assistant' },
  empty: { label: "There's no comment here" },
} as const;
