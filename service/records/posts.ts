import { randomUUID } from 'node:crypto';

import type { UserCall } from '../http/answer';
import { table, type State } from '../state';

/** Posts and comments are private: `userId` is whose feed they stand in. */
interface Written {
  id: string;
  userId: string;
  /** The character that wrote it; empty for the user. */
  roleId: string;
  content: string;
  at: number;
}

export interface StoredPost extends Written {
  /** Stored path; empty for none. */
  picture: string;
  is_locked: boolean;
  is_recommended: boolean;
}

export interface StoredComment extends Written {
  postId: string;
  rootId: string;
  parentId: string;
  /** Kept here, since the answered comment may be deleted. */
  parentRoleId: string;
}

/** What there is to know of one user's feed besides its posts. */
interface Feed {
  userId: string;
  /** Posts that characters have written here. Without it the feed has never been opened. */
  written?: number;
  /** The saved circle. */
  roleIds?: string[];
  canAiSee: boolean;
  /** Day number of the welcome gift's first day. */
  giftDay?: number;
  /** Free uses of that day. */
  used: { day: number; unlocks: number; posts: number };
}

export const posts = table<StoredPost>('posts');
export const comments = table<StoredComment>('post-comments');
const feeds = table<Feed>('feeds');

export function feedOf({ state, user }: UserCall): Feed {
  if (!feeds(state).has(user.id))
    feeds(state).set(user.id, { userId: user.id, canAiSee: true, used: { day: 0, unlocks: 0, posts: 0 } });
  return feeds(state).get(user.id)!;
}

/** Newest first. */
export const postsOf = ({ state, user }: UserCall) =>
  [...posts(state).values()].filter(({ userId }) => userId === user.id).sort((a, b) => b.at - a.at);

/** Both levels, oldest first. */
export const commentsOn = (state: State, postId: string) =>
  [...comments(state).values()].filter((comment) => comment.postId === postId);

export function addPost({ state, user, now }: UserCall, fields: Partial<StoredPost> & { content: string }) {
  const own = { roleId: '', picture: '', is_locked: false, is_recommended: false, at: now };
  const post: StoredPost = { ...own, ...fields, id: randomUUID(), userId: user.id };
  posts(state).set(post.id, post);
  return post;
}

export function addComment(
  { state, user, now }: UserCall,
  { parent, ...fields }: Pick<StoredComment, 'postId' | 'roleId' | 'content'> & { parent?: StoredComment },
) {
  const comment: StoredComment = {
    ...fields,
    id: randomUUID(),
    userId: user.id,
    rootId: parent ? parent.rootId || parent.id : '',
    parentId: parent?.id ?? '',
    parentRoleId: parent?.roleId ?? '',
    at: now,
  };
  comments(state).set(comment.id, comment);
  return comment;
}
