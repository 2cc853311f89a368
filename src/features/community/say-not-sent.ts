import { showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';

/** For a post or a comment that the service did not take. */
export const sayNotSent = () =>
  showToast({ type: 'error', text1: localize('createPost.label1'), text2: localize('createPost.label2') });
