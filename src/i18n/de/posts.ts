/*
 * Provides the German title and copy button for a post.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Beitrag' },
  copyButton: { label: 'Kopieren' },
} satisfies Namespace<'posts'>;
