import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';

/** Refuses a forum's topic or a post's title. */
export const sayTooLong = (length: number) =>
  sayError(localize('forum.errorToast1', { field: localize('forum.forumTopicLabel'), length }));
