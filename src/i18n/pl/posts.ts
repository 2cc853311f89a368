/*
 * Polish title and copy button for a post.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: 'Post' }, copyButton: { label: 'Kopiuj' } } satisfies Namespace<'posts'>;
