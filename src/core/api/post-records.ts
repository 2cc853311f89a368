/** The community's rules, which the app shows and the service applies. Prices are in hearts. */
export const USER_CREATE_FREE_POST_NUM = 3;
export const USER_CREATE_POST_COST_HEART_NUM = 10;
export const USER_CREATE_POST_UNLOCK_COST_HEART_NUM = 20;
export const NEW_VERSION_POSTS_MAX_CHARACTERS = 5;
export const NEW_VERSION_POSTS_REMAIN_DAYS = 3;
/** A refresh fills the feed up to so many locked posts. */
export const MAX_LOCKED_POSTS = 3;
export const MAX_POST_LENGTH = 500;
export const MAX_COMMENT_LENGTH = 300;

/** Who wrote a post or a comment. */
export interface Owner {
  owner_id: string;
  owner_name: string;
  owner_avatar_full: string;
  /** "char" for a character. */
  role: string;
}

/** A locked one comes without text, picture and comments. */
export interface Post extends Owner {
  post_id: string;
  is_locked: boolean;
  is_recommended: boolean;
  time_string: string;
  content: string;
  image_url_full: string;
  /** Comments of both levels. */
  total_reply_count: number;
  /** The card's preview; empty for none. */
  oldest_comment_content: string;
  oldest_comment_owner_name: string;
  oldest_comment_owner_avatar_full: string;
}

export interface PostComment extends Owner {
  comment_id: string;
  content: string;
  time_string: string;
  /** The thread's top-level comment and the one that is answered; both empty for a top-level comment. */
  root_id: string;
  parent_id: string;
  parent_owner_name: string;
  reply_count: number;
}

export interface PostDetail extends Post {
  /** One page of the top-level comments, and how many of those there are. */
  comments: PostComment[];
  total: number;
}

/** The free unlocks of the welcome gift. */
export interface AiPostInfo {
  freeLeft: number;
  /** Today among the gift days, from 0; -1 after the last one. */
  freeDay: number;
  freeLimits: number[] | null;
}

/** A character's new comment, as the socket tells of it. */
export interface PostReplyEvent {
  postId: string;
  content: string;
  roleName: string;
  roleAvatarFull: string;
}

export interface MentionCandidate {
  id: string;
  role_name: string;
  role_avatar_full: string;
  introduction: string;
}

export interface CircleCandidate extends MentionCandidate {
  is_chosen: boolean;
  is_recommended: boolean;
  total_score: number;
}

export interface TrendingTopic {
  id: string;
  text: string;
  talkedCount: number;
}

export interface PostNotification {
  id: string;
  postId: string;
  avatar_full: string;
  text: string;
  time_string: string;
  image_url_full: string;
}
