/*
 * Runs paidCall against a pretended service and fake timers, and checks hearts, popup, toasts and
 * reloads in the real store. Each purchase is a function passed in as `call`, while the reads that
 * follow a failure go through the sender set here, which gives 3 hearts. The tests share the
 * sender's switches and the set of unclear calls inside paid-call, so a lost call must be cleared
 * up before the next test counts anything.
 */
import { getUserMealApi } from '@/core/api/user';
import { NO_REPLY, setSender, type ApiResponse } from '@/core/endpoint';
import { sleep } from '@/core/timing';
import { registerToastHost } from '@/core/toast';
import { resetStore, store } from '@/state/store';
import { updateUser } from '@/state/user';

import { paidCall } from './paid-call';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.useFakeTimers();

const show = jest.fn();
registerToastHost({ show, hide: () => {} });
let isOnline = true;
let broken = '';
// What the service says when the user is read again.
setSender(
  async ({ url }) => ({ code: isOnline && url !== broken ? 0 : -1, msg: '', data: { messages: 3 } }),
  { poster: '' },
);

const lost = async () => NO_REPLY;
const balance = (left: number) => left;

// The hearts tell where the balance came from: 7 from the reply, 10 untouched, 3 read again after
// a failure. Code 10001 opens the popup and needs no reading. With undefined the call never
// answers, so the default limit of 30 s ends it.
test.each([
  [0, { hearts: 7, popup: false, toasts: 0, reloads: 0 }],
  [10001, { hearts: 10, popup: true, toasts: 0, reloads: 0 }],
  [500, { hearts: 3, popup: false, toasts: 1, reloads: 1 }],
  [-1, { hearts: 3, popup: false, toasts: 1, reloads: 1 }],
  [undefined, { hearts: 3, popup: false, toasts: 1, reloads: 1 }],
])('a paid call with the reply %p', async (code, expected) => {
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann', messages: 10 }));
  show.mockClear();
  const reload = jest.fn();
  const call = () =>
    new Promise<ApiResponse<number>>((answer) => code !== undefined && answer({ code, msg: '', data: 7 }));
  void paidCall({ call, balance, reload });
  await jest.advanceTimersByTimeAsync(30_000);
  const { user, chat } = store.getState();
  expect({
    hearts: user.user?.messages,
    popup: chat.showPopups.showMsgLimitPopup,
    toasts: show.mock.calls.length,
    reloads: reload.mock.calls.length,
  }).toEqual(expected);
});

// The reply comes at 80 s: in time for a limit of 90 s, lost for one of 60 s although its code is
// 0.
test('a slow reply counts within the time limit of the caller', async () => {
  const call = () => sleep(80_000).then(() => ({ code: 0, msg: '', data: 7 }));
  const ended = [90_000, 60_000].map((timeout) => paidCall({ call, balance, timeout }));
  await jest.advanceTimersByTimeAsync(80_000);
  expect(await Promise.all(ended)).toMatchObject([{ code: 0 }, NO_REPLY]);
});

// paidCall notes its user before its first await, so the switch to ben in the next statement is
// noticed as soon as it goes on.
test.each([10001, -1])('the reply %i to somebody who has left bothers nobody else', async (code) => {
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann' }));
  show.mockClear();
  const ended = paidCall({ call: async () => ({ code, msg: '', data: null }), balance: () => 0 });
  store.dispatch(updateUser({ id: 'ben' }));
  await ended;
  expect([store.getState().chat.showPopups.showMsgLimitPopup, show.mock.calls]).toEqual([false, []]);
});

// Offline, the retries every 4 s read nothing of the user, so they neither run reload nor count as
// misses; otherwise five of them would drop the lost call within the minute. Back online, the
// first reload answers false and the second settles it, hence two calls.
test('during an outage nothing more is sold; afterwards all that may have changed is read, once', async () => {
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann', messages: 10 }));
  isOnline = false;
  const [forget, reload, next] = [jest.fn(), jest.fn().mockReturnValueOnce(false), jest.fn(lost)];
  await paidCall({ call: lost, balance, forget, reload });
  await paidCall({ call: next, balance });
  await jest.advanceTimersByTimeAsync(60_000);
  expect([forget, reload, next].map((mock) => mock.mock.calls.length)).toEqual([1, 0, 0]);

  isOnline = true;
  await jest.advanceTimersByTimeAsync(60_000);
  expect([reload.mock.calls.length, store.getState().user.user?.messages]).toEqual([2, 3]);
});

// Both cases reach the limit of five misses, one through an incomplete read of the user, the other
// through a reload that answers false. The lost call and the blocked press make two; the retries
// at 4, 8 and 12 s make the rest, so at 20 s the next purchase goes out.
test.each([
  ['of the user', getUserMealApi.path, () => true],
  ['of the purchase', '', () => false],
])(
  'an endpoint %s that stays broken holds the next purchase up for a moment only',
  async (_, path, reload) => {
    store.dispatch(resetStore());
    store.dispatch(updateUser({ id: 'ann', messages: 10 }));
    broken = path;
    await paidCall({ call: lost, balance, reload });
    const next = jest.fn(lost);
    await paidCall({ call: next, balance });
    expect(next).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(20_000);
    void paidCall({ call: next, balance });
    await jest.advanceTimersByTimeAsync(0);
    broken = '';
    expect(next).toHaveBeenCalledTimes(1);
    // Leaves time to clear up the second lost call too.
    await jest.advanceTimersByTimeAsync(20_000);
  },
);

test('the next press looks first, and what was lost is forgotten with the user', async () => {
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann', messages: 10 }));
  const order: string[] = [];
  const buy = (name: string) =>
    paidCall({ call: async () => (order.push(name), NO_REPLY), balance, reload: () => order.push('look') });
  isOnline = false;
  await buy('first');
  isOnline = true;
  // No timer has run since the first loss, so this press itself does the looking: the first
  // purchase's reload comes before the second call, and the second's own after it.
  await buy('second');
  expect(order).toEqual(['first', 'look', 'second', 'look']);

  isOnline = false;
  // Sent although offline, because nothing is unclear at this point. Its reload never runs: the
  // next look drops entries of any user but the current one.
  await buy('third');
  store.dispatch(updateUser({ id: 'ben', messages: 10 }));
  isOnline = true;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(order.slice(4)).toEqual(['third']);
});

// One reload comes at the limit of 30 s, the other when the call itself ends at 80 s, since it may
// have been carried out in between.
test('a call that is carried out after the time limit is read then', async () => {
  store.dispatch(resetStore());
  store.dispatch(updateUser({ id: 'ann', messages: 10 }));
  const reload = jest.fn();
  void paidCall({ call: () => sleep(80_000).then(lost), balance, reload });
  await jest.advanceTimersByTimeAsync(30_000);
  expect(reload).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(reload).toHaveBeenCalledTimes(2);
});
