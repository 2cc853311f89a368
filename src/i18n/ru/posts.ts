/*
 * Gives the Russian title and copy button for a post.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Публикация' },
  copyButton: { label: 'Копировать' },
} satisfies Namespace<'posts'>;
