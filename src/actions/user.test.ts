/*
 * Checks how replies are merged into the signed-in user's record while that record may change. The
 * sender looks up its answer by path at call time, so a test can replace one before it starts a
 * refresh. The record is set back to ann with 10 hearts before each test.
 */
import { getUserInfoApi, getUserMealApi, getUserProfileInfoApi } from '@/core/api/user';
import { setSender, type ApiResponse } from '@/core/endpoint';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';

import { patchUser, refreshAppUser, refreshPlan, setHearts } from './user';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const ok = (data: unknown): ApiResponse => ({ code: 0, msg: null, data });
let answers: Record<string, ApiResponse | Promise<ApiResponse>>;

beforeEach(() => {
  store.dispatch(updateUser({ id: 'ann', user_name: 'Ann', messages: 10 }));
  answers = {
    [getUserMealApi.path]: ok({ meal_status: 'pro', messages: 50 }),
    [getUserInfoApi.path]: ok({ id: 'ann', user_name: 'Anna', messages: 50 }),
    [getUserProfileInfoApi.path]: ok({ follow_num: 3 }),
  };
  setSender(async ({ url }) => answers[url]!, { poster: '' });
});

const user = () => store.getState().user.user;

// Number(null) and Number('') are both 0, so without their own check these replies would empty the
// balance.
test.each([
  [7, 7],
  ['7', 7],
  [0, 0],
  [null, 10],
  [undefined, 10],
  ['', 10],
])('a reply with the balance %p leaves %p hearts', (total, messages) => {
  setHearts('ann', total);
  expect(user()?.messages).toBe(messages);
});

test('what belongs to somebody who has left changes nobody else', () => {
  patchUser('bob', { user_name: 'Bob' });
  setHearts('bob', 0);
  expect(user()).toMatchObject({ user_name: 'Ann', messages: 10 });
});

test('a refresh lays three complete answers over the record', async () => {
  expect(await refreshAppUser()).toBe('all');
  expect(user()).toMatchObject({ user_name: 'Anna', meal_status: 'pro', messages: 50, follow_num: 3 });
});

test('a refresh with one failed answer changes nothing', async () => {
  // Two codes are 0 and one is -1, hence 'part'; the two good replies are dropped as well.
  answers[getUserProfileInfoApi.path] = { code: -1, msg: null, data: null };
  expect(await refreshAppUser()).toBe('part');
  expect(user()).toEqual({ id: 'ann', user_name: 'Ann', messages: 10 });
});

test('a name that is saved during a refresh stays', async () => {
  // Not awaited: the call has already read the record when it reaches its first await, so the
  // patch lands after that snapshot.
  const refresh = refreshAppUser();
  patchUser('ann', { user_name: 'Zoe' });
  await refresh;
  expect(user()).toMatchObject({ user_name: 'Zoe', messages: 50 });
});

test('hearts that are spent during a refresh stay spent', async () => {
  const refresh = refreshAppUser();
  setHearts('ann', 4);
  await refresh;
  // 4 differs from the 10 read at the start, so the reply's 50 is dropped, while the untouched
  // name becomes Anna.
  expect(user()).toMatchObject({ user_name: 'Anna', messages: 4 });
});

test('two refreshes at once end with the newest balance', async () => {
  // Both calls start from 10. The first writes 50; the second then finds 50 instead of 10, asks
  // again and takes the third answer, 90.
  const balances = [{ messages: 50 }, { messages: 90 }, { messages: 90 }];
  setSender(async () => ok(balances.shift()), { poster: '' });
  await Promise.all([refreshPlan('ann'), refreshPlan('ann')]);
  expect(user()?.messages).toBe(90);
});
