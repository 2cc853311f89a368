import { post } from '../endpoint';
import type { ByUser, Items, NoFields, Paging } from './fields';
import type { ConnectionRole } from './role-records';

// Posts
/** `isCreateNew` asks the characters for new posts. */
export const getPostListApi = post<Paging & { isCreateNew: boolean }>('/api/go/post/get_post_list');
export const checkAiPostFreeApi = post<NoFields>('/api/go/post/check_ai_post_free');
export const unlockPostApi = post<{ postId: string }>('/api/go/post/unlock_post');
export const refreshPostApi = post<{ postId: string }>('/api/go/post/refresh_post');
export const deletePostApi = post<{ postId: string }>('/api/go/post/delete_post');
export const checkCreatePostFreeApi = post<NoFields>('/api/go/post/check_create_post_free');
/** `imageUrl` is the upload's stored path, empty without a picture; never left out. */
export const createPostApi = post<{ content: string; imageUrl: string; atRoleids: string[] }>(
  '/api/go/post/create_post',
);
export const getConnectRoleApi = post<NoFields>('/api/go/post/get_connect_role');

// Comments: `rootId` is the comment of the first level
export const getPostDetailV2Api = post<Paging & { postId: string; sort: string }>(
  '/api/go/post/get_post_detail',
);
export const getSecondCommentApi = post<{ postId: string; rootId: string }>(
  '/api/go/post/get_second_comment',
);
export const createPostCommentApi = post<{
  content: string;
  postId: string;
  rootId: string;
  parentId: string;
}>('/api/go/post/create_post_comment');
export const deletePostCommentApi = post<{ postCommentId: string }>('/api/go/post/delete_post_comment');

// Topics and notices
export const getTrendingTopicApi = post<{ sort: string; category: string }>(
  '/api/go/post/get_trending_topic',
);
export const updateTrendingTopicApi = post<{ topicId: string }>('/api/go/post/update_trending_topic');
export const getPostNotificationApi = post<Paging>('/api/go/post/get_post_notification');
export const checkPostNotificationDotApi = post<{ lastViewTime: string }, { unread: boolean }>(
  '/api/go/post/check_post_notification_dot',
);

type Connections = Items<ConnectionRole> & { total: number };

// Who may post and comment. `connectRoleApi` sets the whole circle, `connectRolesApi` adds to it.
export const getRoleConnectCandidateApi = post<Paging>('/api/go/post/get_role_connect_candidate');
export const connectRoleApi = post<{ roleIds: string[]; canAiSee: boolean }>('/api/go/post/connect_role');
export const getConnectedRolesApi = post<ByUser & Paging, Connections>('/api/app/post/getConnectedRolesApi');
export const searchRolesInPostApi = post<ByUser & Paging & { searchContent: string }, Connections>(
  '/api/app/post/searchRolesInPostApi',
);
export const connectRolesApi = post<ByUser & { roleIds: string[] }>('/api/app/post/connectRolesApi');
export const deleteConnectionApi = post<ByUser & { roleId: string }>('/api/app/post/deleteConnectionApi');
