/*
 * Thai heading for posts and the label of the copy button.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'โพสต์' },
  copyButton: { label: 'คัดลอก' },
} satisfies Namespace<'posts'>;
