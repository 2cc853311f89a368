import type { ForumConfig } from '../../src/core/api/config';
import type { PollOption } from '../../src/core/api/forum-records';
import type { UserCall } from '../http/answer';
import { text } from '../http/input';
import { refuse } from '../http/refusal';
import { table, type State } from '../state';
import type { Author } from '../writer/forum/members';

export interface Forum {
  id: string;
  userId: string;
  topic: string;
  description: string;
  personaId: string;
  roleIds: string[];
  at: number;
  /** Decides which members write. */
  seed: number;
  /** Posts by members. */
  written: number;
}

export interface Comment {
  id: string;
  author: Author;
  isOwn: boolean;
  content: string;
  parentName: string;
  /** Those of others. */
  likes: number;
  isLiked: boolean;
}

export interface Post {
  id: string;
  userId: string;
  forumId: string;
  /** Among the forum's written posts. The user's own have none. */
  place?: number;
  /** Among the user's own posts in the forum. */
  ownPlace?: number;
  author: Author;
  /** Whom the post and its comments talk about. */
  hero: Author;
  title: string;
  content: string;
  options?: PollOption[];
  chosen: string;
  isHot: boolean;
  views: number;
  at: number;
  collectedAt?: number;
  /** Oldest first. */
  comments: Comment[];
  /** Comments by members, also deleted ones. */
  written: number;
}

export const forums = table<Forum>('forums');
export const forumPosts = table<Post>('forumPosts');

/** Prices and free flags that a test has set for one user. */
export const forumTerms = table<ForumConfig>('forumTerms');

export const isOwnPost = (post: Post) => post.place === undefined;

/** Newest first. */
export const postsWhere = (state: State, wanted: (post: Post) => boolean) =>
  [...forumPosts(state).values()].filter(wanted).reverse();

export const postsIn = (state: State, forum: Forum) =>
  postsWhere(state, ({ forumId }) => forumId === forum.id);

/** Somebody else's row is answered like one that does not exist. */
function own<Row extends { userId: string }>(
  rows: Map<string, Row>,
  id: unknown,
  { user }: UserCall,
  what: string,
) {
  const row = rows.get(text(id));
  return row?.userId === user.id ? row : refuse(404, `There is no such ${what}.`);
}

export const ownForum = (call: UserCall, id: unknown) => own(forums(call.state), id, call, 'forum');

/** Any post in one of the caller's forums. */
export const visiblePost = (call: UserCall, id: unknown) => own(forumPosts(call.state), id, call, 'post');

export function visibleComment({ state, user }: UserCall, id: unknown) {
  for (const post of postsWhere(state, ({ userId }) => userId === user.id)) {
    const comment = post.comments.find((one) => one.id === id);
    if (comment) return { post, comment };
  }
  return refuse(404, 'There is no such comment.');
}
