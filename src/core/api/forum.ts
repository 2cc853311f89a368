/*
 * Declares the typed calls for forums, their posts and the comments on those. The aliases at the
 * top are shared parts that the request and reply types are put together from, so a change to one
 * reaches many calls. Every call that replies with `Paid` also takes a `formId` or an `after`, by
 * which a repeat after a lost reply is told from a new order.
 */
import { post } from '../endpoint';
import type { After, ByForm, ByUser, Items, NoFields, Paging } from './fields';
import type {
  Forum,
  ForumComment,
  ForumForm,
  ForumPersona,
  ForumPostDetail,
  ForumPostItem,
  ForumPostPage,
  ForumSettings,
  ForumTemplate,
} from './forum-records';

type InForum = ByUser & { forumId: string };
type OnPost = ByUser & { forumPostId: string };
/**
 * Both fields need a default before use: `items` may be null and `total` missing.
 */
type Counted<Row> = Items<Row> & { total?: number };

/** The reply of a paid call carries the new balance. */
export interface Paid {
  /**
   * Optional, so keep the old balance when it is missing instead of reading it as zero.
   */
  remains?: number;
}

export const getForumListApi = post<ByUser & Paging, Items<Forum>>('/api/go/user/get_forum_list');
export const deleteForumApi = post<{ forumId: string }>('/api/go/user/delete_forum');
export const getForumTemplateApi = post<NoFields, Items<ForumTemplate>>('/api/go/user/get_forum_template');
export const getForumApi = post<{ forumId: string }, ForumSettings>('/api/go/user/get_forum');
export const createForumApi = post<ForumForm & ByForm & { templateId?: string }, Paid & { id: string }>(
  '/api/go/user/create_forum',
);
/**
 * All fields of the form are required, so an edit sends the unchanged ones too.
 */
export const updateForumApi = post<ForumForm & { forumId: string }>('/api/go/user/edit_forum');
export const searchSersonaApi = post<ByUser & Paging & { searchContent: string }, Counted<ForumPersona>>(
  '/api/go/user/search_persona',
);

export const getForumPostApi = post<InForum & Paging, ForumPostPage>('/api/go/user/get_forum_post');
/**
 * The reply has the shape of a `getForumPostApi` page with the balance added, so both can be shown
 * the same way.
 */
export const refreshForumPostApi = post<InForum & After, Paid & ForumPostPage>(
  '/api/go/user/refresh_forum_post',
);
export const createForumPostApi = post<
  InForum & ByForm & { title: string; content: string; isAnonymous: boolean },
  Paid & { ids?: string[] }
>('/api/go/user/create_forum_post');
export const getForumPostDetailApi = post<OnPost, ForumPostDetail>('/api/go/user/get_forum_post_detail');
export const voteForumPostApi = post<OnPost & { chosenId: string }>('/api/go/user/vote_forum_post');
export const collectForumPostApi = post<OnPost & { isCollected: boolean }>('/api/go/user/collect_forum_post');
export const getMyForumPostApi = post<ByUser & Paging, Items<ForumPostItem>>(
  '/api/go/user/get_my_forum_post',
);
export const getCollectedForumPostApi = post<ByUser & Paging, Items<ForumPostItem>>(
  '/api/go/user/get_collected_forum_post',
);
export const deleteForumPostApi = post<{ forumPostId: string }>('/api/go/user/delete_forum_post');

export const getForumCommentApi = post<OnPost & Paging, Counted<ForumComment>>(
  '/api/go/user/get_forum_comment',
);
/**
 * The type does not tie `parentId` to `parentName`, so the caller has to set or omit them as a
 * pair. The reply is a list, not a single comment.
 */
export const createCorumCommentApi = post<
  OnPost & After & { content: string; isAnonymous: boolean; parentId?: string; parentName?: string },
  Paid & Items<ForumComment>
>('/api/go/user/create_forum_comment');
export const addMoreForumCommentApi = post<OnPost & After, Paid & Items<ForumComment>>(
  '/api/go/user/add_more_forum_comment',
);
export const likeForumCommentApi = post<{ forumCommentId: string; isLiked: boolean }>(
  '/api/go/user/like_forum_comment',
);
export const deleteForumCommentApi = post<{ forumCommentId: string }>('/api/go/user/delete_forum_comment');
