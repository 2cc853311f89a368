/*
 * Holds the Dutch page title and copy button for posts.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Bericht' },
  copyButton: { label: 'Kopiëren' },
} satisfies Namespace<'posts'>;
