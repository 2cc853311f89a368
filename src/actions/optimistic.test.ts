/*
 * Drives optimistic and toggleOnServer with replies that are made by hand. The first test compares
 * what is shown before and after the reply. The others tap heart(), which keeps the shown state
 * and the calls in one closure and holds each call open until settled() answers it. The toasts
 * caught at the host show whether a failure was told.
 */
import type { ApiResponse } from '@/core/endpoint';
import { endSession } from '@/core/session';
import { registerToastHost } from '@/core/toast';

import { optimistic, toggleOnServer } from './optimistic';

jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const toasts: (string | undefined)[] = [];
registerToastHost({ show: ({ text1 }) => void toasts.push(text1), hide: () => {} });
beforeEach(() => void (toasts.length = 0));

const reply = (code: number): ApiResponse => ({ code, msg: null, data: null });
/**
 * setImmediate runs after the pending promise callbacks, so by then toggleOnServer has sent its
 * next call or ended.
 */
const settle = () => new Promise((done) => setImmediate(done));

test.each([
  [0, 'changed', []],
  [-1, 'as before', ['Something went wrong']],
  [10007, 'as before', ['Something went wrong']],
])('a change that the service answers with %s', async (code, after, said) => {
  let shown = 'as before';
  const done = optimistic(
    () => (shown = 'changed'),
    async () => reply(code),
    () => (shown = 'as before'),
  );
  expect(shown).toBe('changed');
  expect(await done).toBe(code === 0);
  expect(shown).toBe(after);
  expect(toasts).toEqual(said);
});

/** A heart that is tapped while its calls wait for an answer. */
function heart() {
  const calls: boolean[] = [];
  let answer = (_code: number) => {};
  const state = { shown: false };
  const call = (isOn: boolean) => {
    calls.push(isOn);
    return new Promise<ApiResponse>((done) => (answer = (code) => done(reply(code))));
  };
  // The wish is shown at once, so three taps from off wish on, off, on.
  const tap = () =>
    void toggleOnServer('heart', { isOn: !state.shown, show: (isOn) => (state.shown = isOn), call });
  const settled = async (code: number) => {
    answer(code);
    await settle();
  };
  return { state, calls, tap, settled };
}

test('taps made while a call runs become one more call, or none', async () => {
  const { state, calls, tap, settled } = heart();
  tap();
  tap();
  tap();
  expect(state.shown).toBe(true);
  expect(calls).toEqual([true]);
  await settled(0);
  expect(calls).toEqual([true]);

  // From on, four taps wish off, on, off, on. Off is already under way; once accepted it differs
  // from the last wish, so one more call follows.
  tap();
  tap();
  tap();
  tap();
  await settled(0);
  expect(calls).toEqual([true, false, true]);
  await settled(0);
  expect(state.shown).toBe(true);
  expect(toasts).toEqual([]);
});

test('a refused wish shows what really holds; one that was taken back needs no words', async () => {
  const { state, calls, tap, settled } = heart();
  tap();
  await settled(-1);
  expect(state.shown).toBe(false);
  expect(toasts).toEqual(['Something went wrong']);

  // On is sent, then off is wished. When on is refused, off still holds, so there is nothing to
  // send or say.
  tap();
  tap();
  await settled(-1);
  expect(state.shown).toBe(false);
  expect(calls).toEqual([true, true]);
  expect(toasts).toHaveLength(1);
});

test('a call that hangs since before the sign-out does not hold up the next user', () => {
  // Never answered, so its wish stays in the map. Both hearts use one name; only the session
  // number in the key parts them.
  heart().tap();
  endSession();
  const next = heart();
  next.tap();
  expect(next.calls).toEqual([true]);
});
