/*
 * Spanish labels for a post page title and a copy button.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Publicación' },
  copyButton: { label: 'Copiar' },
} satisfies Namespace<'posts'>;
