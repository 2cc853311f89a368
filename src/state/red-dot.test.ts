/*
 * Checks when the red dots light up, with a sender that answers from a table instead of the
 * network. Each test fills `answers`, dispatches a thunk on a fresh store and reads the flags.
 * Three things are covered: how replies, user groups and marks on the device combine, what happens
 * to outdated runs, and which date the question about posts carries.
 */
import { checkPostNotificationDotApi } from '@/core/api/post';
import { getRebateApi, getUserMessagesDetailApi, getUserTasksDetailApiV2 } from '@/core/api/user';
import { setSender, type ApiRequest, type ApiResponse } from '@/core/endpoint';
import { LAST_VIEW_TIME, REWARD_SHOW_REDDOT } from '@/core/storage-keys';
import { storage } from '@/platform/storage';

import { updatePostRemindRedDot, updateTaskRedDot } from './red-dot';
import { createStore } from './store';
import { updateUser } from './user';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const TASKS = getUserTasksDetailApiV2.path;
const STORE = getUserMessagesDetailApi.path;
const REBATE = getRebateApi.path;
const POSTS = checkPostNotificationDotApi.path;

const ok = (data: unknown): ApiResponse => ({ code: 0, msg: null, data });
const failed: ApiResponse = { code: -1, msg: null, data: null };
/**
 * One item with the status "check" among others is enough for a dot.
 */
const ready = ok({ details: [{ button_status: 'go' }, { button_status: 'check' }] });

let sent: ApiRequest[];
/**
 * Replies by path; a path without an entry gets `failed`. Nothing empties this between tests, so
 * each test must set its own.
 */
let answers: Record<string, ApiResponse | Promise<ApiResponse>>;
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  storage.clear();
  store = createStore();
  sent = [];
  setSender(
    async (call) => {
      sent.push(call);
      return answers[call.url] ?? failed;
    },
    { poster: '' },
  );
});

// A row holds its name, the user's groups, the replies, and the expected task and store dots. With
// the tabs never opened, the rebate call fails and the missing marks light both dots. An empty
// rebate list puts out the task dot, while the store dot still hangs on its own mark.
test.each([
  ['a ready task', {}, { [TASKS]: ready }, [true, false]],
  ['store items for group C only', {}, { [STORE]: ready }, [false, false]],
  ['a store item', { user_group: 'C' }, { [STORE]: ready }, [false, true]],
  [
    'special items for the new-year group only',
    { user_group: 'C' },
    { [STORE]: ok({ details: [{ show_special: true }] }) },
    [false, false],
  ],
  ['tabs never opened', { newyear_group: 'B' }, {}, [true, true]],
  [
    'no reward left, whatever was opened',
    { newyear_group: 'B' },
    { [REBATE]: ok({ rebate_list: [] }) },
    [false, true],
  ],
  [
    'an unclaimed reward',
    { newyear_group: 'B' },
    { [REBATE]: ok({ rebate_list: [{ status: 'unclaimed' }] }) },
    [true, true],
  ],
])('%s', async (_what, groups, replies, dots) => {
  answers = replies;
  await store.dispatch(updateTaskRedDot({ id: 'ann', ...groups }));
  const { taskRedDot, storeRedDot } = store.getState().redDot;
  expect([taskRedDot, storeRedDot]).toEqual(dots);
});

test('a reward tab that was opened stands in for a missing answer', async () => {
  // Only the presence of a text is tested, so any non-empty value would do.
  storage.set(REWARD_SHOW_REDDOT, 'Y');
  answers = {};
  await store.dispatch(updateTaskRedDot({ id: 'ann', newyear_group: 'B' }));
  expect(store.getState().redDot.taskRedDot).toBe(false);
});

test('of two runs the newer one counts, whichever answer comes last', async () => {
  // The executor of a promise runs at once, so `answerFirst` is the real resolver before the first
  // dispatch.
  let answerFirst = (_reply: ApiResponse) => {};
  answers = { [POSTS]: new Promise((done) => (answerFirst = done)) };
  const first = store.dispatch(updatePostRemindRedDot());
  answers = { [POSTS]: ok({ unread: false }) };
  await store.dispatch(updatePostRemindRedDot());
  // The second run has raised the counter by now, so whatever the first one brings is dropped.
  answerFirst(ok({ unread: true }));
  await first;
  expect(store.getState().redDot.postRemindRedDot).toBe(false);
});

test('dots that were asked for one user do not show for the next', async () => {
  answers = { [TASKS]: ready };
  store.dispatch(updateUser({ id: 'ann' }));
  const asked = store.dispatch(updateTaskRedDot({ id: 'ann' }));
  // Lets the request go out for ann first, so that the change to ben falls after the question.
  while (!sent.length) await Promise.resolve();
  store.dispatch(updateUser({ id: 'ben' }));
  await asked;
  expect(store.getState().redDot.taskRedDot).toBe(false);
});

test('notices of posts are asked for since the last look, at first for a hundred years', async () => {
  answers = { [POSTS]: ok({ unread: true }) };
  await store.dispatch(updatePostRemindRedDot());
  expect(store.getState().redDot.postRemindRedDot).toBe(true);
  storage.set(LAST_VIEW_TIME, '2026-01-01T00:00:00.000Z');
  await store.dispatch(updatePostRemindRedDot());
  const [first, second] = sent.map(({ data }) => (data as { lastViewTime: string }).lastViewTime);
  // Read back in local time, as it was set: the UTC text itself may still name the last day of the
  // year before.
  expect(new Date(first!).getFullYear()).toBe(new Date().getFullYear() - 100);
  expect(second).toBe('2026-01-01T00:00:00.000Z');
});
