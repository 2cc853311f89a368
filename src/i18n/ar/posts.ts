/*
 * Arabic page title and copy button label for posts, type-checked as the posts namespace.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: 'المنشور' }, copyButton: { label: 'نسخ' } } satisfies Namespace<'posts'>;
