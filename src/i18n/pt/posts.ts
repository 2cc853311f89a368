/*
 * Supplies the Portuguese title and copy label for a post.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Publicação' },
  copyButton: { label: 'Copiar' },
} satisfies Namespace<'posts'>;
