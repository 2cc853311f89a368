/*
 * Turns the forum configuration into the prices to show, with a constant for each price not given.
 * A refresh cost of 45 stays 45, while 0 or no configuration gives the constant.
 */
import type { ForumConfig } from '@/core/api/config';
import { useAppSelector } from '@/state/hooks';

import {
  FORUM_COMMENT_COST_HEARTS,
  FORUM_CREATE_FORUM_COST_HEART_NUM,
  FORUM_CREATE_FORUM_POST_COST_HEART_NUM,
  FORUM_LOAD_MORE_COMMENTS_COST_HEART_NUM,
  FORUM_REFRESH_COST_HEART_NUM,
} from './constants';

/** A price of 0 counts as none given: only the two flags make an action free. */
export const shownPrices = (config: ForumConfig | null) => ({
  forum: config?.createForumCost || FORUM_CREATE_FORUM_COST_HEART_NUM,
  post: config?.createForumPostCost || FORUM_CREATE_FORUM_POST_COST_HEART_NUM,
  refresh: config?.refreshForumCost || FORUM_REFRESH_COST_HEART_NUM,
  moreComments: config?.addMoreCommentCost || FORUM_LOAD_MORE_COMMENTS_COST_HEART_NUM,
  comment: config?.replyCommentCost || FORUM_COMMENT_COST_HEARTS,
  isForumFree: !!config?.isCreateForumFree,
  isPostFree: !!config?.isCreateForumPostFree,
});

/**
 * Selects the stored configuration and derives afterwards: `shownPrices` builds a new object on
 * each call, which as a selector's result would look like a change every time.
 */
export const useForumPrices = () => shownPrices(useAppSelector(({ forum }) => forum.config));
