/*
 * Declares the typed calls for the community's posts, comments, topics and notices, and for the
 * circle of characters that takes part. The request types under `/api/go/post` hold no user id,
 * while the four under `/api/app/post` require `userId`. Moving a call from one group to the other
 * therefore changes what its callers must pass.
 */
import { post } from '../endpoint';
import type { After, ByForm, ByUser, Items, NoFields, Paging } from './fields';
import type {
  AiPostInfo,
  CircleCandidate,
  MentionCandidate,
  Post,
  PostComment,
  PostDetail,
  PostNotification,
  TrendingTopic,
} from './post-records';
import type { ConnectionRole } from './role-records';

/**
 * `total` is required here, but `items` can still be null, even beside a count.
 */
type Counted<Row> = Items<Row> & { total: number };
type ByPost = { postId: string };
/** The balance of hearts afterwards. */
type Remains = { remains: number };

// Posts
/** `isCreateNew` asks the characters for new posts. */
export const getPostListApi = post<Paging & { isCreateNew: boolean }, Counted<Post>>(
  '/api/go/post/get_post_list',
);
export const checkAiPostFreeApi = post<NoFields, AiPostInfo>('/api/go/post/check_ai_post_free');
/**
 * A locked post comes without text and picture, so the reply brings the whole post again, along
 * with the new balance and the free unlocks left.
 */
export const unlockPostApi = post<ByPost, Post & Remains & { freeLeft: number }>('/api/go/post/unlock_post');
/** Gives the post that takes the locked one's place. */
export const refreshPostApi = post<ByPost, Post & Remains>('/api/go/post/refresh_post');
export const deletePostApi = post<ByPost>('/api/go/post/delete_post');
export const checkCreatePostFreeApi = post<NoFields, { freeLeft: number }>(
  '/api/go/post/check_create_post_free',
);
/** `imageUrl` is the upload's stored path, empty without a picture; never left out. */
export const createPostApi = post<
  ByForm & { content: string; imageUrl: string; atRoleids: string[] },
  Remains
>('/api/go/post/create_post');
export const getConnectRoleApi = post<NoFields, Items<MentionCandidate>>('/api/go/post/get_connect_role');

// Comments: `rootId` is the comment of the first level
export const getPostDetailV2Api = post<Paging & ByPost & { sort: string }, PostDetail>(
  '/api/go/post/get_post_detail',
);
/**
 * Takes no paging fields, unlike the call for the top-level comments.
 */
export const getSecondCommentApi = post<ByPost & { rootId: string }, Items<PostComment>>(
  '/api/go/post/get_second_comment',
);
/**
 * The two ids follow `PostComment`: both are empty for a top-level comment. An answer to comment
 * "7" in the thread of comment "5" has `rootId` "5" and `parentId` "7". The reply holds just the
 * id and the time, so the caller adds text and author itself to show the comment.
 */
export const createPostCommentApi = post<
  ByPost & After & { content: string; rootId: string; parentId: string },
  { commentId: string; time_string: string }
>('/api/go/post/create_post_comment');
export const deletePostCommentApi = post<{ postCommentId: string }>('/api/go/post/delete_post_comment');

// Topics and notices
export const getTrendingTopicApi = post<{ sort: string; category: string }, Items<TrendingTopic>>(
  '/api/go/post/get_trending_topic',
);
export const updateTrendingTopicApi = post<{ topicId: string }>('/api/go/post/update_trending_topic');
export const getPostNotificationApi = post<Paging, Counted<PostNotification>>(
  '/api/go/post/get_post_notification',
);
export const checkPostNotificationDotApi = post<{ lastViewTime: string }, { unread: boolean }>(
  '/api/go/post/check_post_notification_dot',
);

type Connections = Counted<ConnectionRole>;

// Who may post and comment. `connectRoleApi` sets the whole circle, `connectRolesApi` adds to it.
export const getRoleConnectCandidateApi = post<Paging, Counted<CircleCandidate> & { canAiSee: boolean }>(
  '/api/go/post/get_role_connect_candidate',
);
/**
 * With a and b in the circle, sending b and c here leaves b and c; `connectRolesApi` would leave
 * a, b and c. `canAiSee` is required, so a change of roles alone must send its present value,
 * which `getRoleConnectCandidateApi` returns.
 */
export const connectRoleApi = post<{ roleIds: string[]; canAiSee: boolean }>('/api/go/post/connect_role');
export const getConnectedRolesApi = post<ByUser & Paging, Connections>('/api/app/post/getConnectedRolesApi');
export const searchRolesInPostApi = post<ByUser & Paging & { searchContent: string }, Connections>(
  '/api/app/post/searchRolesInPostApi',
);
export const connectRolesApi = post<ByUser & { roleIds: string[] }>('/api/app/post/connectRolesApi');
export const deleteConnectionApi = post<ByUser & { roleId: string }>('/api/app/post/deleteConnectionApi');
