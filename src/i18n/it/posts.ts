/*
 * Italian title and copy button for the posts page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Post' },
  copyButton: { label: 'Copia' },
} satisfies Namespace<'posts'>;
