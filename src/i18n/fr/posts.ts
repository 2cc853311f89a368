/*
 * Holds the French page title and copy label for a post.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Publication' },
  copyButton: { label: 'Copier' },
} satisfies Namespace<'posts'>;
