/*
 * Vietnamese title and copy-button caption for posts, shape-checked against Namespace<'posts'>.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Bài viết' },
  copyButton: { label: 'Sao chép' },
} satisfies Namespace<'posts'>;
