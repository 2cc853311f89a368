/*
 * Answers the feed's calls: listing, unlocking, replacing, deleting and publishing posts.
 * Unlocking and publishing share one pattern: spend a free use from the day's counters on the
 * user's feed, charge hearts when none is left, then change the post. The counters are reached
 * through `usedToday`, which starts them afresh when a later day is seen, so no timer is needed.
 * Listing is what fills the feed with locked posts; unlocking or replacing then works on a post of
 * the caller's feed. The seeds at the end put the same posts and counters into a wanted state for
 * tests.
 */
import { randomUUID } from 'node:crypto';

import {
  checkAiPostFreeApi,
  checkCreatePostFreeApi,
  createPostApi,
  deletePostApi,
  getPostListApi,
  refreshPostApi,
  unlockPostApi,
} from '../../src/core/api/post';
import {
  MAX_POST_LENGTH,
  USER_CREATE_FREE_POST_NUM,
  USER_CREATE_POST_COST_HEART_NUM,
  USER_CREATE_POST_UNLOCK_COST_HEART_NUM,
  type AiPostInfo,
} from '../../src/core/api/post-records';
import { CODES, TASK_SCHEME } from '../../src/core/codes';
import { dealDiscount20 } from '../../src/core/discount';
import type { Area, DoorCall } from '../area';
import { answer, type UserCall } from '../http/answer';
import { pageOf, text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { addPost, comments, commentsOn, feedOf, posts, postsOf } from '../records/posts';
import { finishTask, TASKS } from '../records/tasks';
import { ownUpload } from '../records/uploads';
import { visibleRoles } from '../rules/circle';
import { createOnce } from '../rules/create-once';
import { dayNumber } from '../rules/days';
import { balance, charge } from '../rules/ledger';
import { ownRow } from '../rules/own-row';
import { ownPost, shownPost } from '../rules/post-format';
import { answerJob, askForAnswers, fillLockedPosts, letAnotherJoin, writePost } from '../rules/post-writing';
import { addSampleFeed } from '../sample/feed';
import { userNamed } from '../testing/test-door';

/** Free unlocks on each of the first days. */
const GIFT_LIMITS = [5, 3, 2];

/** Days only go forward, so that another time zone does not bring a day's free uses back. */
function usedToday(call: UserCall) {
  const feed = feedOf(call);
  const day = dayNumber(call);
  if (day > feed.used.day) feed.used = { day, unlocks: 0, posts: 0 };
  // The feed's own object is handed back, not a copy, because callers count up on it directly, as
  // in `usedToday(call).posts++`.
  return feed.used;
}

/**
 * The first call pins `giftDay`, and the limit follows from the days since. With `giftDay` 200 and
 * day 201 the index is 1 and the limit 3, so one unlock leaves 2. On day 203 the index is 3, which
 * has no limit: the answer is 0 left and `freeDay` -1. Taking `day` from `usedToday` keeps a
 * change of time zone from moving the index backwards.
 */
function giftOf(call: UserCall): AiPostInfo {
  const { day, unlocks } = usedToday(call);
  const index = day - (feedOf(call).giftDay ??= day);
  const limit = GIFT_LIMITS[index];
  return { freeLeft: limit ? limit - unlocks : 0, freeDay: limit ? index : -1, freeLimits: GIFT_LIMITS };
}

/**
 * Unlike the free unlocks, this quota is the same every day and does not run out after the first
 * days.
 */
const freePostsLeft = (call: UserCall) => USER_CREATE_FREE_POST_NUM - usedToday(call).posts;

const remainsOf = ({ state, user }: UserCall) => ({ remains: balance(state, user.id) });

/** The feed: the user's own posts, and those of characters, which arrive locked. */
export const postFeed: Area = {
  answers: [
    answer(checkAiPostFreeApi, (_body, call) => giftOf(call)),

    answer(checkCreatePostFreeApi, (_body, call) => ({ freeLeft: freePostsLeft(call) })),

    answer(getPostListApi, (body, call) => {
      // An undefined `written` marks a feed that was not filled yet. Filling has to come before
      // `postsOf`, or the new posts would be missing from this answer.
      if (body.isCreateNew === true || feedOf(call).written === undefined) fillLockedPosts(call);
      const all = postsOf(call);
      // `total` counts the whole feed and not the page, so the app can tell whether more pages
      // follow.
      return { items: pageOf(all, body).map((post) => shownPost(post, call)), total: all.length };
    }),

    answer(unlockPostApi, ({ postId }, call) => {
      const { state, user, now } = call;
      const post = ownPost(call, postId);
      // A post that is already open skips the payment, so repeating the call costs nothing and
      // still answers the post.
      if (post.is_locked) {
        const amount = dealDiscount20(USER_CREATE_POST_UNLOCK_COST_HEART_NUM, user.newyear_group);
        // Payment comes before the lock is opened: if `charge` throws, the post stays locked. The
        // key carries the post's id, which ties the ledger row to this one unlock.
        if (giftOf(call).freeLeft > 0) usedToday(call).unlocks++;
        else charge(state, user.id, { key: `unlock:${post.id}`, amount, reason: 'Unlock a post', at: now });
        post.is_locked = false;
        letAnotherJoin(call, post);
      }
      // `giftOf` is asked again here, since the unlock above may have used up a free one.
      return { ...shownPost(post, call), ...remainsOf(call), freeLeft: giftOf(call).freeLeft };
    }),

    answer(refreshPostApi, ({ postId }, call) => {
      const old = ownPost(call, postId);
      if (!old.is_locked) refuse(400, 'Only a locked post can be changed.');
      // The replacement is written before the old post is deleted, so a refusal leaves the old one
      // in the feed. It takes over the old post's time.
      const post = writePost(call, old.at) ?? refuse(400, 'Nobody is there to write a post.');
      posts(call.state).delete(old.id);
      return { ...shownPost(post, call), ...remainsOf(call) };
    }),

    answer(deletePostApi, ({ postId }, call) => {
      const post = ownRow(call, posts(call.state), postId);
      // A missing post is answered like a deleted one, so deleting twice is no error.
      if (!post) return null;
      // Comments are found through the post's id and would stay behind without a post if they were
      // not removed too.
      for (const { id } of commentsOn(call.state, post.id)) comments(call.state).delete(id);
      posts(call.state).delete(post.id);
      return null;
    }),

    answer(createPostApi, (body, call) => {
      const { state, user, now } = call;
      const content = text(body.content).trim();
      if (!content) refuse(400, 'A post needs a text.');
      // The length is measured after trimming, so blanks around the text do not count towards the
      // limit.
      if (content.length > MAX_POST_LENGTH) refuse(CODES.post_limit_length, 'This post is too long.');
      const picture = ownUpload(call, 'posts', body.imageUrl);
      if (body.imageUrl && !picture) refuse(400, 'There is no such picture.');
      const roleIds = texts(body.atRoleids);
      // One character that cannot be mentioned refuses the whole post; it is not published without
      // the mention.
      const mentioned = visibleRoles(call, roleIds) ?? refuse(400, 'There is no such character.');

      // Handed to `createOnce` instead of being run here. The checks stand above it, so a refused
      // text, picture or mention uses up no free post and no hearts.
      const publish = () => {
        const amount = USER_CREATE_POST_COST_HEART_NUM;
        // The random key gives each paid post a ledger row of its own, so the key does nothing
        // against a form sent twice; that is left to `createOnce`.
        if (freePostsLeft(call) > 0) usedToday(call).posts++;
        else
          charge(state, user.id, { key: `post:${randomUUID()}`, amount, reason: 'Publish a post', at: now });
        const post = addPost(call, { content, picture });
        askForAnswers(call, post, mentioned);
        finishTask(
          call,
          TASKS.find(({ id }) => id === TASK_SCHEME.create_post)!,
        );
        return post;
      };
      const sent = { formId: body.formId, content, picture, roleIds };
      // The text and picture are set on whatever row `createOnce` answers. For a post just
      // published they are the same values again; an earlier row would take on what was sent now.
      Object.assign(createOnce(call, posts(state), sent, publish), { content, picture });
      return remainsOf(call);
    }),
  ],
  jobs: [answerJob],
  sample: addSampleFeed,
  seeds: { posts: seedPosts, 'post-quota': seedQuota },
};

/** The user's own, "Post 1" on top, a minute apart; answers their ids. The first visit then adds no locked ones. */
function seedPosts(...[body, service, given]: Parameters<DoorCall>) {
  const call = { ...given, user: userNamed(body, service) };
  // 0 is enough to pass the list's check for undefined. A list call with `isCreateNew` still adds
  // locked posts.
  feedOf(call).written ??= 0;
  return Array.from(
    { length: whole(body.count, 1) },
    (_, index) => addPost(call, { content: `Post ${index + 1}`, at: call.now - (index + 1) * 60_000 }).id,
  );
}

/** Uses up today's free unlocks and free posts, but for `left` of each. */
function seedQuota(...[body, service, given]: Parameters<DoorCall>) {
  const call = { ...given, user: userNamed(body, service) };
  const left = whole(body.left);
  // With 5 free unlocks left and `left` 2, this adds 3 to the used ones. Where fewer remain than
  // `left`, `Math.max` adds 0, so the seed does not give any back.
  usedToday(call).unlocks += Math.max(0, giftOf(call).freeLeft - left);
  usedToday(call).posts += Math.max(0, freePostsLeft(call) - left);
}
