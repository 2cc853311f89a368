/*
 * Supplies the Korean page title and copy button label for posts.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: '게시물' }, copyButton: { label: '복사' } } satisfies Namespace<'posts'>;
