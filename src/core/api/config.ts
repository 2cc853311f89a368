/*
 * Declares the calls that read the app's settings. Three are plain GETs, of which the activity one
 * alone names the type of its reply; the forum prices come through a POST.
 */
import { get, post } from '../endpoint';
import type { ActivityPageConfig } from './activity-records';
import type { ByUser } from './fields';

export const getAppConfig = get('/api/app/common/app-config');
export const getPersonalityConfigApi = get('/api/app/common/personality-config');
export const getActivityConfigApi = get<ActivityPageConfig>('/api/app/common/activity-config');

/** Prices in hearts, and whether the user's next forum or post is free. */
export interface ForumConfig {
  isCreateForumFree?: boolean;
  createForumCost?: number;
  isCreateForumPostFree?: boolean;
  createForumPostCost?: number;
  refreshForumCost?: number;
  addMoreCommentCost?: number;
  replyCommentCost?: number;
}

/**
 * `Partial` and `undefined` together let a caller leave out the user.
 */
export const getForumConfigApi = post<Partial<ByUser> | undefined, ForumConfig>(
  '/api/go/user/get_forum_config',
);
