/*
 * Serves the comments under a user's posts and the notifications made from characters' comments.
 * Threads have two levels: a root has an empty `rootId`, and every reply below it carries the
 * root's id there, while `parentId` names the comment it answers. Notifications are not stored but
 * derived from the comment table at each call, so deleting a comment removes its notification as
 * well. A new comment of the user also asks for a character's reply.
 */
import {
  checkPostNotificationDotApi,
  createPostCommentApi,
  deletePostCommentApi,
  getPostDetailV2Api,
  getPostNotificationApi,
  getSecondCommentApi,
} from '../../src/core/api/post';
import { MAX_COMMENT_LENGTH, type PostNotification } from '../../src/core/api/post-records';
import { CODES } from '../../src/core/codes';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { addComment, comments, commentsOn, posts, type StoredComment } from '../records/posts';
import { createOnce } from '../rules/create-once';
import { shownText, shownTime } from '../rules/list-format';
import { ownRow } from '../rules/own-row';
import { ownerOf, ownPost, shownComment, shownPost } from '../rules/post-format';
import { askForReply } from '../rules/post-writing';
import { publicRoles } from '../rules/role-cards';
import { userNamed } from '../testing/test-door';

/**
 * Ownership is tested before the lock, so another user learns nothing about whether a post is
 * locked.
 */
function openPost(call: UserCall, postId: unknown) {
  const post = ownPost(call, postId);
  return post.is_locked ? refuse(400, 'This post is locked.') : post;
}

/** Every comment of a character is a notification; newest first. */
const answersTo = ({ state, user }: UserCall) =>
  [...comments(state).values()]
    .filter(({ userId, roleId }) => userId === user.id && roleId)
    .reverse()
    .sort((a, b) => b.at - a.at);

/**
 * `parentId` decides the verb: set, the character 'replied', empty, it 'commented'. A post that is
 * gone just leaves the picture undefined.
 */
function notificationOf(comment: StoredComment, call: UserCall): PostNotification {
  const { owner_name, owner_avatar_full } = ownerOf(call, comment.roleId);
  return {
    id: comment.id,
    postId: comment.postId,
    avatar_full: owner_avatar_full,
    text: `${owner_name} ${comment.parentId ? 'replied' : 'commented'}: ${shownText(comment.content)}`,
    time_string: shownTime(comment.at, call),
    image_url_full: call.picture(posts(call.state).get(comment.postId)?.picture),
  };
}

/** Comments in two levels, and the notifications that they make. */
export const postComments: Area = {
  answers: [
    answer(getPostDetailV2Api, (body, call) => {
      const post = openPost(call, body.postId);
      const all = commentsOn(call.state, post.id).reverse();
      // `count` covers the whole thread, since a reply to a reply carries the same `rootId` as a
      // reply to the root.
      const threads = all
        .filter(({ rootId }) => !rootId)
        .map((root) => ({ root, count: all.filter(({ rootId }) => rootId === root.id).length }));
      // The sort is stable, so threads with equally many replies stay newest first.
      if (body.sort === 'top') threads.sort((a, b) => b.count - a.count);
      // Pages are cut from threads, so `total` counts threads and leaves replies out.
      return {
        ...shownPost(post, call),
        comments: pageOf(threads, body).map(({ root, count }) => shownComment(root, call, count)),
        total: threads.length,
      };
    }),

    answer(getSecondCommentApi, (body, call) => ({
      items: commentsOn(call.state, openPost(call, body.postId).id)
        .filter(({ rootId }) => rootId && rootId === body.rootId)
        .map((reply) => shownComment(reply, call)),
    })),

    answer(createPostCommentApi, (body, call) => {
      const post = openPost(call, body.postId);
      const content = text(body.content);
      if (!content) refuse(400, 'A comment needs a text.');
      if (content.length > MAX_COMMENT_LENGTH) refuse(CODES.post_limit_length, 'This comment is too long.');
      // Searched among this post's comments, so a parent under another post is not found and is
      // refused below.
      const parent = commentsOn(call.state, post.id).find(({ id }) => id === body.parentId);
      // Say A is a root and B a reply to it. Answering A takes `parentId` A and `rootId` A;
      // answering B takes `parentId` B and still `rootId` A. A new root must name neither, so an
      // unknown parent is refused and does not silently start a thread.
      const isInPlace = parent
        ? body.rootId === (parent.rootId || parent.id)
        : !body.parentId && !body.rootId;
      if (!isInPlace) refuse(400, 'There is no such comment.');
      const comment = createOnce(call, comments(call.state), body, () => {
        const added = addComment(call, { postId: post.id, roleId: '', content, parent });
        // Asked inside the callback, so that a reply is requested only when a comment is really
        // added.
        askForReply(call, post, added);
        return added;
      });
      return { commentId: comment.id, time_string: shownTime(comment.at, call) };
    }),

    answer(deletePostCommentApi, ({ postCommentId }, call) => {
      const comment = ownRow(call, comments(call.state), postCommentId);
      // A comment that is already gone counts as success, so a repeated delete does no harm.
      if (!comment) return null;
      // Deleting a root takes its whole thread along. Deleting a reply removes that row alone:
      // answers to it name the root in `rootId` and stay.
      for (const { id, rootId } of commentsOn(call.state, comment.postId))
        if (id === comment.id || rootId === comment.id) comments(call.state).delete(id);
      return null;
    }),

    answer(getPostNotificationApi, (body, call) => {
      // Comments of the same millisecond show the later added first, because the list is reversed
      // before a stable sort.
      const all = answersTo(call);
      return { items: pageOf(all, body).map((comment) => notificationOf(comment, call)), total: all.length };
    }),

    answer(checkPostNotificationDotApi, ({ lastViewTime }, call) => {
      // A missing or unreadable time becomes 0, so any notification at all then counts as unread.
      const seen = Date.parse(text(lastViewTime)) || 0;
      return { unread: answersTo(call).some(({ at }) => at > seen) };
    }),
  ],
  seeds: { 'post-comments': seedComments },
};

/** "Comment 1" and on by a character under the post `postId`; "Reply 1" and on under `parentId`. Answers their ids. */
function seedComments(...[body, service, given]: Parameters<DoorCall>) {
  // The call is made in the name of the post's owner, while `roleId` makes a character the author.
  // That is why seeded comments also appear among the user's notifications.
  const call = { ...given, user: userNamed(body, service) };
  const { id: postId } = openPost(call, body.postId);
  const parent = ownRow(call, comments(call.state), body.parentId);
  const { id: roleId } = publicRoles(call)[0]!;
  return Array.from({ length: whole(body.count, 1) }, (_, index) => {
    const content = `${parent ? 'Reply' : 'Comment'} ${index + 1}`;
    return addComment(call, { postId, roleId, content, parent }).id;
  });
}
