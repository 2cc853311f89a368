/*
 * Labels the posts page and its copy button in Japanese.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: '投稿' }, copyButton: { label: 'コピー' } } satisfies Namespace<'posts'>;
