/**
 * Gives a search its English label and the text for finding nothing.
 */
export default {
  empty: { label: 'No Result Found' },
  search: 'Search',
} as const;
