/*
 * Fills the feed of one user by calling the same record and rule functions with shifted clocks, so
 * that posts and comments appear to have been made over the past two days. The people who comment
 * come from the user's circle, and at least three are needed. Threads are built from the top down,
 * because a reply needs the comment it answers as its parent. The locked posts come last, at the
 * call's real time.
 */
import type { UserCall } from '../http/answer';
import { addComment, addPost } from '../records/posts';
import { circleOf } from '../rules/circle';
import { fillLockedPosts, writeComment, writePost } from '../rules/post-writing';

/**
 * In milliseconds, the unit in which call.now is counted here.
 */
const HOUR = 3600_000;

/** Two days in the feed of a sample person: own posts with threads, opened posts, and three locked ones on top. */
export function addSampleFeed(call: UserCall) {
  // The order of the circle decides who plays which part below: the first three members comment on
  // the user's own posts.
  const circle = circleOf(call);
  const [first, second, third] = circle;
  // Leaves before anything is written, so a circle of fewer than three gets no sample feed at all,
  // not a half-filled one; the locked posts are skipped as well.
  if (!first || !second || !third) return;
  // Makes a copy of the call whose clock is set back; the original call keeps its time. The copy
  // is shallow, so everything else in it is shared and records land in the same state. Fractions
  // work: ago(0.5) is 1,800,000 ms before now.
  const ago = (hours: number) => ({ ...call, now: call.now - hours * HOUR });

  // The record is kept, since the comments need it and its id. All times of this thread count down
  // from 44, so a smaller number means later.
  const bread = addPost(ago(44), {
    content: 'I baked bread for the first time. It could stop a door, and I am very proud of it.',
  });
  // Six minutes after the post (44 - 43.9 = 0.1 hours). The returned comment is kept because the
  // user's thanks below hang from it.
  const praise = writeComment(ago(43.9), first, bread);
  // Twelve minutes after the post, and directly under it: without a fourth argument there is no
  // parent.
  writeComment(ago(43.8), third, bread);
  // The user's answer has fixed words. It names both the post and the parent comment, so it can
  // only be put together after 'praise' exists.
  const thanks = {
    postId: bread.id,
    roleId: '',
    content: 'Thank you! The next loaf is yours.',
    parent: praise,
  };
  // The inner call runs first, as arguments are evaluated before the call: the thanks are stored
  // half an hour after the post, and the first member answers them six minutes later. Passing the
  // stored thanks as the parent makes the thread three levels deep: praise, thanks, answer.
  writeComment(ago(43.4), first, bread, addComment(ago(43.5), thanks));

  // Two posts by characters, 27 and 3 hours old, each opened and given one comment.
  for (const hours of [27, 3]) {
    // Here the call keeps its real time and the time of the post is passed on its own. The
    // exclamation mark only quiets the compiler: if no post came back, the next line would throw.
    const post = writePost(call, ago(hours).now)!;
    // Set on the returned post itself, before the comment is written.
    post.is_locked = false;
    // Picks the first member of the circle who did not write the post, so that no character
    // comments on their own. With three or more different members there is such a one, which is
    // what the early return above makes likely to hold.
    const neighbour = circle.find(({ id }) => id !== post.roleId)!;
    // Twelve minutes after the post: 26.8 hours ago for the first, 2.8 for the second.
    writeComment(ago(hours - 0.2), neighbour, post);
  }

  // At 8 hours this falls between the two posts above although it is added after them, so the
  // order of adding is not the order of time here.
  const walk = addPost(ago(8), {
    content: 'I took the long way home and met this one. Best decision of the week.',
    picture: 'sample/mochi-2.jpg',
  });
  // The place in this list sets the time: 7.9, 7.8 and 7.7 hours ago, which is 6, 12 and 18
  // minutes after the post. The order differs from the circle's, so another member speaks first
  // than under the bread post.
  for (const [place, role] of [second, third, first].entries())
    writeComment(ago(7.9 - place / 10), role, walk);

  // Uses the call with its real time, and comes after all the older posts are in place.
  fillLockedPosts(call);
}
