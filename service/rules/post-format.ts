/*
 * Turns stored posts and comments into the records that the app shows, as seen by the caller. Both
 * kinds take their author from ownerOf, where an empty roleId stands for the calling user. Nothing
 * is written here.
 */
import type { Owner, Post, PostComment } from '../../src/core/api/post-records';
import type { UserCall } from '../http/answer';
import { refuse } from '../http/refusal';
import { commentsOn, posts, type StoredComment, type StoredPost } from '../records/posts';
import { roles } from '../records/roles';
import { shownTime } from './list-format';
import { ownRow } from './own-row';

/**
 * A missing post ends in the 400, another user's already in the refusal of ownRow.
 */
export const ownPost = (call: UserCall, postId: unknown) =>
  ownRow(call, posts(call.state), postId) ?? refuse(400, 'There is no such post.');

export function ownerOf({ state, user, picture }: UserCall, roleId: string): Owner {
  // The role may be missing, which leaves the name empty; one orphaned by orphanRolesOf keeps its
  // name but has no picture.
  const role = roles(state).get(roleId);
  return {
    role: roleId ? 'char' : 'user',
    owner_id: roleId || user.id,
    owner_name: roleId ? (role?.role_name ?? '') : user.user_name,
    owner_avatar_full: picture(roleId ? role?.pictures[0] : user.user_avatar),
  };
}

/** What has not been paid for stays in the service. */
export function shownPost(post: StoredPost, call: UserCall): Post {
  // Content, picture and comments are all read through this, so a locked post shows its author and
  // time but an empty text and 0 replies.
  const open = post.is_locked ? undefined : post;
  const all = open ? commentsOn(call.state, post.id) : [];
  const commenter = all[0] && ownerOf(call, all[0].roleId);
  return {
    ...ownerOf(call, post.roleId),
    post_id: post.id,
    is_locked: post.is_locked,
    is_recommended: post.is_recommended,
    time_string: shownTime(post.at, call),
    content: open?.content ?? '',
    image_url_full: call.picture(open?.picture),
    total_reply_count: all.length,
    oldest_comment_content: all[0]?.content ?? '',
    oldest_comment_owner_name: commenter?.owner_name ?? '',
    oldest_comment_owner_avatar_full: commenter?.owner_avatar_full ?? '',
  };
}

/**
 * Without a parentId no parent is looked up; with one, an empty parentRoleId names the user as the
 * one replied to.
 */
export const shownComment = (comment: StoredComment, call: UserCall, replyCount = 0): PostComment => ({
  ...ownerOf(call, comment.roleId),
  comment_id: comment.id,
  content: comment.content,
  time_string: shownTime(comment.at, call),
  root_id: comment.rootId,
  parent_id: comment.parentId,
  parent_owner_name: comment.parentId && ownerOf(call, comment.parentRoleId).owner_name,
  reply_count: replyCount,
});
