/*
 * Supplies the Traditional Chinese texts of the posts page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: '貼文' },
  copyButton: { label: '複製' },
} satisfies Namespace<'posts'>;
