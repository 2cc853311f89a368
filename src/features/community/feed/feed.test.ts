/*
 * Checks the rows, the quota and the unlock queue against the real store, with the network
 * replaced by a sender that records requests and leaves the answers to the test. The tests of
 * actions start one without awaiting it, answer through calls, and let pass run the promises and
 * timers before they look at the store. Much depends on the order of events, such as taps during
 * an unlock or a comment during a reload.
 */
import type { AiPostInfo, Post } from '@/core/api/post-records';
import type { UserInfo } from '@/core/cached-user';
import { setSender, type ApiResponse } from '@/core/endpoint';
import { POST_UNLOCK_NOT_SHOW_KEY } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { resetStore, store } from '@/state/store';
import { updateUser } from '@/state/user';

import { localDay } from '../use-today';
import { onUnlockPost } from './locked-post-actions';
import { freeLabel } from './quota';
import { countComment, feed, findPost, refreshPosts, setFeed, uncountComment } from './rows';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn(), setUserId: jest.fn() }));

const post = (post_id: string, fields: Partial<Post> = {}) =>
  ({ post_id, is_locked: true, ...fields }) as Post;
const quota = (freeLeft: number, freeDay = 0): AiPostInfo => ({ freeLeft, freeDay, freeLimits: [5, 3, 2] });

let calls: { name: string; answer: (data: unknown) => void }[];
const names = () => calls.map(({ name }) => name);
/**
 * One millisecond is enough for the timer without a delay that starts a waiting unlock.
 */
const pass = (ms = 1) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  storage.clear();
  calls = [];
  setSender(
    ({ url, data }) =>
      new Promise<ApiResponse>((resolve) => {
        // Post actions are named by their post id, other requests by the last part of their path,
        // such as get_post_list.
        const name = (data as { postId?: string }).postId ?? url.split('/').at(-1)!;
        const answer = (reply: unknown) => resolve({ code: 0, msg: null, data: reply });
        // The balance is read again after a lost reply.
        if (name.startsWith('getUser')) answer({});
        else calls.push({ name, answer });
      }),
    { poster: '' },
  );
  // The reset comes first, or it would wipe the user and the feed set below. The quota bears
  // today's date, so ensureQuota sends no request until a test changes that.
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann', messages: 100 } as UserInfo));
  setFeed({ posts: ['a', 'b', 'c'].map((id) => post(id)), aiPostInfo: { ...quota(5), day: localDay() } });
});
afterEach(() => jest.useRealTimers());

// With 2 left on day 1 the limit is freeLimits[1], which is 3, hence Free(2/3). Index -1 finds no
// limit and leaves the bare word; 0 and below give no label.
it.each([
  [quota(2, 1), 'Free(2/3)'],
  [quota(2, -1), 'Free'],
  [quota(0), undefined],
  [quota(-1), undefined],
])('labels the quota %j as %s', (info, label) => expect(freeLabel('Free', info)).toBe(label));

it.each([
  ['a first comment', 0, '', countComment, 1, 'New'],
  ['a further comment', 2, 'Old', countComment, 3, 'Old'],
  ['one of three deleted', 3, 'Old', uncountComment, 2, 'Old'],
  ['the last one deleted', 1, 'Old', uncountComment, 0, ''],
])('counts %s, on that card only', (_, before, preview, hear, count, shown) => {
  const other = post('b');
  setFeed({ posts: [post('a', { total_reply_count: before, oldest_comment_content: preview }), other] });
  const event = { postId: 'a', content: 'New' };
  hear(event);
  expect(findPost('a')).toMatchObject({ total_reply_count: count, oldest_comment_content: shown });
  // The same object, not merely an equal one: replacePost has to leave the other rows untouched.
  expect(findPost('b')).toBe(other);
});

it('reads the cards anew where they stand, and once more if a comment was counted meanwhile', async () => {
  void refreshPosts();
  for (const count of [2, 3]) {
    // This changes the posts while the first request is out, so its reply with count 2 is dropped
    // and a second request brings 3. 'new' is not in the feed and is ignored; 'a' and 'c' are not
    // in the reply and stay.
    if (count === 2) countComment({ postId: 'b', content: 'New' });
    calls.at(-1)!.answer({ items: [post('new'), post('b', { total_reply_count: count })], total: 4 });
    await pass();
  }
  expect(feed().posts).toEqual([post('a'), post('b', { total_reply_count: 3 }), post('c')]);
  expect(names()).toEqual(['get_post_list', 'get_post_list']);
});

it('unlocks one post at a time; of the taps meanwhile the last one follows', async () => {
  // The second 'a' is ignored, 'b' takes the waiting place and 'c' takes it over.
  for (const id of ['a', 'a', 'b', 'c']) void onUnlockPost(id);
  await pass();
  calls[0]!.answer({ post_id: 'a', is_locked: false, freeLeft: 4, remains: 100 });
  await pass();
  expect(names()).toEqual(['a', 'c']);
});

it('gives up an unlock that gets no answer, and asks what is still free', async () => {
  void onUnlockPost('a');
  // After this wait the quota is forgotten, as the free unlock may or may not have been used up.
  await pass(30_001);
  expect(feed().aiPostInfo).toBeNull();
  calls.find(({ name }) => name === 'check_ai_post_free')!.answer(quota(4));
  await pass();
  expect(feed()).toMatchObject({ unlockingId: '', aiPostInfo: quota(4) });
});

it('asks before it charges for a card that said "Free" yesterday', async () => {
  // The tick would skip the question for a tap on a price. This tap was made on "Free", so the
  // question comes all the same.
  storage.set(POST_UNLOCK_NOT_SHOW_KEY, 'Y');
  setFeed({ aiPostInfo: { ...quota(1, 2), day: 'yesterday' } });
  void onUnlockPost('a');
  calls[0]!.answer(quota(0, -1));
  await pass();
  expect(names()).toEqual(['check_ai_post_free']);
  expect(feed().confirm).toEqual({ kind: 'unlock', postId: 'a' });
});

it('asks before it charges for a tap on "Free" that waited behind the last free unlock', async () => {
  storage.set(POST_UNLOCK_NOT_SHOW_KEY, 'Y');
  setFeed({ aiPostInfo: { ...quota(1), day: localDay() } });
  // 'b' is tapped while 1 is left and waits with the consent 'free'. The reply for 'a' brings 0,
  // so 'b' ends in a question and sends no request.
  for (const id of ['a', 'b']) void onUnlockPost(id);
  await pass();
  calls[0]!.answer({ post_id: 'a', is_locked: false, freeLeft: 0, remains: 100 });
  await pass();
  expect(names()).toEqual(['a']);
  expect(feed().confirm).toEqual({ kind: 'unlock', postId: 'b' });
});
