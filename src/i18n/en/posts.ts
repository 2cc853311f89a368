/**
 * Supplies the English title and copy button label for a post page.
 */
export default {
  pageTitle: { label: 'Post' },
  copyButton: { label: 'Copy' },
} as const;
