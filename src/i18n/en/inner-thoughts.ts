/**
 * Titles the inner thoughts page, emoji included, and words its empty state.
 */
export default {
  pageTitle: { label: '💭Inner Thoughts' },
  empty: { label: 'No inner thoughts' },
} as const;
