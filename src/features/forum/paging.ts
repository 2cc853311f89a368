import { currentUserId } from '@/actions/user';
import type { Items } from '@/core/api/fields';
import type { ApiResponse } from '@/core/endpoint';
import { pageOfReply } from '@/ui/lists/page-of-reply';

import { FORUM_PAGE_SIZE } from './constants';

export const pageRequest = (page: number) => ({ page, pageSize: FORUM_PAGE_SIZE, userId: currentUserId() });

/** A list ends with a short page, or when its total is reached, if the reply names one. */
export const isLastPage = (page: number, rows = 0, total = Infinity) =>
  rows < FORUM_PAGE_SIZE || page * FORUM_PAGE_SIZE >= total;

export const forumPage = <Row>(page: number, reply: ApiResponse<(Items<Row> & { total?: number }) | null>) =>
  pageOfReply(reply, isLastPage(page, reply.data?.items?.length, reply.data?.total));
