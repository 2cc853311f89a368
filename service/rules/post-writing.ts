import { MAX_LOCKED_POSTS, type PostReplyEvent } from '../../src/core/api/post-records';
import type { UserCall } from '../http/answer';
import { schedule, type Job } from '../jobs';
import { conversationsWith } from '../records/conversations';
import {
  addComment,
  addPost,
  comments,
  commentsOn,
  feedOf,
  posts,
  postsOf,
  type StoredComment,
  type StoredPost,
} from '../records/posts';
import { readBy } from '../records/reading';
import { speakerOf, type Role } from '../records/roles';
import { write, type Heard } from '../writer';
import { callOf, heardLast, needsComfort } from '../writer/hearing';
import { activeRoles, circleOf, connectedRoles, recommendedRoles } from './circle';

/** A locked post by the circle's next character; by a recommended one while the circle is empty. */
export function writePost(call: UserCall, at: number): StoredPost | undefined {
  const circle = circleOf(call);
  const authors = circle.length ? circle : recommendedRoles(call);
  const feed = feedOf(call);
  const turn = feed.written ?? 0;
  const role = authors[turn % authors.length];
  if (!role) return undefined;
  feed.written = turn + 1;
  const heard = { from: call.user.user_name, read: readBy(call) };
  return addPost(call, {
    roleId: role.id,
    content: write(speakerOf(role), 'post', heard, turn),
    picture: turn % 3 ? '' : (role.pictures[(turn / 3 + 1) % role.pictures.length] ?? ''),
    is_locked: true,
    is_recommended: !circle.length,
    at,
  });
}

/** Brings the locked posts to the top of the feed and has the missing ones written. */
export function fillLockedPosts(call: UserCall) {
  const locked = postsOf(call).filter((post) => post.is_locked);
  const missing = Math.max(0, MAX_LOCKED_POSTS - locked.length);
  // A millisecond apart, so that a changed post can take the very place of the old one.
  for (const [index, post] of locked.entries()) post.at = call.now - missing - index;
  for (let index = missing - 1; index >= 0; index--) writePost(call, call.now - index);
}

/** The user's words in a post, up to those that are answered. A thread keeps to its subject. */
function heardIn({ state }: UserCall, post: StoredPost, answered: StoredPost | StoredComment) {
  const written = [post, ...commentsOn(state, post.id)];
  const own = written.slice(0, written.indexOf(answered) + 1).filter(({ roleId }) => !roleId);
  return heardLast(
    own.map(({ content }) => content),
    Infinity,
  );
}

/** Lets a character comment on the post, or reply to `parent`. */
export function writeComment(call: UserCall, role: Role, post: StoredPost, parent?: StoredComment) {
  const { state, user } = call;
  const answered = parent ?? post;
  const [author] = activeRoles(call, [answered.roleId]);
  const isCool = !author && (conversationsWith(state, user.id, role.id)[0]?.total_score ?? 0) < 0;
  const heard: Heard = author
    ? { from: author.role_name, kind: 'aside' }
    : {
        from: user.user_name,
        text: heardIn(call, post, answered),
        picture: !parent && !!post.picture,
        kind: isCool ? 'cool' : parent && 'thread',
      };
  const turn = commentsOn(state, post.id).length;
  const content = write(speakerOf(role), 'comment', { ...heard, read: readBy(call) }, turn);
  return addComment(call, { postId: post.id, roleId: role.id, content, parent });
}

const REPLY_DELAY_MS = 3000;
/** The first three answers to a post come after 2, 5 and 9 seconds, and so on. */
const answerDelay = (place: number) => ((place + 1) * (place + 4) * 1000) / 2;

export const answerJob: Job<{ postId: string; roleId: string; parentId?: string }> = {
  kind: 'post-answer',
  run({ postId, roleId, parentId = '' }, call) {
    const post = posts(call.state).get(postId);
    const parent = comments(call.state).get(parentId);
    const [role] = activeRoles(call, [roleId]);
    if (!post || !role || (parentId && !parent)) return;
    // Only connections read along; a recommended character may still speak under its own post.
    if (post.roleId !== roleId && !connectedRoles(call).includes(role)) return;
    const comment = writeComment(call, role, post, parent);
    call.emitTo(call.user.id, 'updatePostV2', {
      postId,
      content: comment.content,
      roleName: role.role_name,
      roleAvatarFull: call.picture(role.pictures[0]),
    } satisfies PostReplyEvent);
    // Only after an answer to the user, or the characters would never stop; and no banter beside comfort.
    if (parent && !parent.roleId && !needsComfort(callOf(heardIn(call, post, parent))))
      letAnotherJoin(call, post, comment);
  },
};

/** Another member of the circle remarks on what a character wrote, if the user allows that. */
export function letAnotherJoin(call: UserCall, post: StoredPost, parent?: StoredComment) {
  const others = circleOf(call).filter(({ id }) => id !== (parent ?? post).roleId);
  const role = others[commentsOn(call.state, post.id).length % others.length];
  if (role && feedOf(call).canAiSee)
    schedule(
      call,
      answerJob,
      { postId: post.id, roleId: role.id, parentId: parent?.id },
      { delay: REPLY_DELAY_MS },
    );
}

/** Those who read along, beginning with another one for each post. */
function readers(call: UserCall): Role[] {
  const all = [...new Set([...circleOf(call), ...connectedRoles(call)])];
  const first = postsOf(call).filter((post) => !post.roleId).length % all.length;
  return [...all.slice(first), ...all.slice(0, first)];
}

/** Everybody mentioned answers the user's post, then up to two more. */
export function askForAnswers(call: UserCall, post: StoredPost, mentioned: Role[]) {
  const others = readers(call).filter((role) => !mentioned.includes(role));
  for (const [place, role] of [...mentioned, ...others.slice(0, 2)].entries())
    schedule(call, answerJob, { postId: post.id, roleId: role.id }, { delay: answerDelay(place) });
}

/** The user's comment is answered by the character addressed, else by the post's author, else by a reader. */
export function askForReply(call: UserCall, post: StoredPost, comment: StoredComment) {
  const roleId = comment.parentRoleId || post.roleId || readers(call)[0]?.id;
  if (roleId)
    schedule(call, answerJob, { postId: post.id, roleId, parentId: comment.id }, { delay: REPLY_DELAY_MS });
}
