/*
 * Vietnamese namespace for the submission page: its title and two short captions.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Gửi bài viết',
  submitted: 'Submitted',
  status: 'Status',
} satisfies Namespace<'submission'>;
