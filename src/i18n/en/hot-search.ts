/**
 * Heads two lists of searches in English: the popular ones and the user's own.
 */
export default {
  popularSearch: { label: 'Popular Search' },
  searchHistory: { label: 'Search History' },
} as const;
