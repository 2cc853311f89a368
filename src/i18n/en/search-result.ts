/**
 * Supplies the English sort options for search results and the text for a search without a match.
 */
export default {
  sorts: [
    { label: 'Popular', value: 'popular' },
    { label: 'New', value: 'new' },
  ],
  empty: { label: 'The character you were looking for was not found.', btnTxt: 'Create One' },
} as const;
