/*
 * Indonesian title and copy label for the posts page.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Postingan' },
  copyButton: { label: 'Salin' },
} satisfies Namespace<'posts'>;
