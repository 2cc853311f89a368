/*
 * Checks that the end of a session clears the user's traces and that nothing late from an old
 * session reaches the next one. The real request, session and store modules run, while `fetch` is
 * replaced: it logs calls in `sent` and answers from `service` by path. Refused calls reach
 * `signOut` through the session-end handler. The modules keep their state from test to test, so
 * the hooks sign Ann in before a test and sign out after it.
 */
import { deleteUserApi, getUserInfoApi, getUserMealApi } from '@/core/api/user';
import { setSender } from '@/core/endpoint';
import { leaveToLogin } from '@/core/navigation';
import { createCurrentPageUrl } from '@/core/page-path';
import { describeFailure, sendLoginErrorToFeishu } from '@/core/reports';
import { request, setSessionEndHandler } from '@/core/request';
import { storedSession, supabase } from '@/core/session';
import { storage } from '@/platform/storage';
import { updateRoleInfo } from '@/state/role';
import { store } from '@/state/store';
import { updateUser } from '@/state/user';

import { deleteAccount, signOut } from './sign-out';

jest.mock('@/core/navigation', () => ({ leaveToLogin: jest.fn() }));
jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

interface Reply {
  status?: number;
  body?: unknown;
}

/** What went out, and what each path answers: a reply, one to wait for, or none without a network. */
let sent: { path: string; text: string }[];
let service: Record<string, () => Reply | Promise<Reply>>;

const sessionOf = (name: string) => ({
  access_token: `access of ${name}`,
  refresh_token: `refresh of ${name}`,
  token_type: 'bearer',
  expires_in: 3600,
  user: { id: name },
});

/** The same way as the sign-in screens, with the service's answer made up. */
async function signIn(name: string) {
  service['/auth/v1/token'] = () => ({ body: sessionOf(name) });
  await supabase.signInWithPassword({ email: `${name}@example.com`, password: 'secret word' });
  storage.set('X-Client-Unique-Key', `${name}@example.com`);
  store.dispatch(updateUser({ id: name, user_email: `${name}@example.com`, messages: 10 }));
}

/**
 * A reply that stays open until the test calls `answer`, for placing a sign-out or sign-in between
 * a request and its reply.
 */
const later = () => {
  let answer!: (reply: Reply) => void;
  const reply = new Promise<Reply>((resolve) => (answer = resolve));
  return { reply: () => reply, answer };
};

const callsTo = (path: string) => sent.filter((call) => call.path === path).length;
const INFO = getUserInfoApi.path;
const MEAL = getUserMealApi.path;
/**
 * Carries the refusal twice, as HTTP status and as code in the body. The first test also sends the
 * body alone with status 200, which must end the session too.
 */
const refused: Reply = { status: 401, body: { code: 401, msg: null, data: null } };

beforeEach(async () => {
  jest.useFakeTimers();
  // The sign-in's client library logs each call that fails.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(leaveToLogin).mockClear();
  sent = [];
  service = {};
  global.fetch = jest.fn(async (address: string, options: { body?: string }) => {
    const path = new URL(address).pathname;
    sent.push({ path, text: options.body ?? '' });
    const answer = service[path];
    // A path without an entry fails the way `fetch` does without a network. The call is logged
    // before that, so failed attempts count as well.
    if (!answer) throw new TypeError('Network request failed');
    const { status = 200, body } = await answer();
    return { status, ok: status < 300, json: async () => body, headers: new Headers() };
  }) as unknown as typeof fetch;
  setSender(request, { poster: '' });
  // The same link between a refused request and the sign-out that the tests rely on; without it a
  // 401 would end nothing here.
  setSessionEndHandler(() => signOut('refused'));
  await signIn('ann');
});

afterEach(async () => {
  // Calls are held back for a second after a refusal. Letting it pass while the timers are still
  // fake keeps that pause out of the next test.
  await jest.advanceTimersByTimeAsync(1000);
  signOut();
  jest.useRealTimers();
});

test('two calls refused at once: one sign-out, after which nothing of the user is left', async () => {
  store.dispatch(updateRoleInfo({ id: 'role', role_name: 'The captain' }));
  storage.set('chat_prefix_7', 'an unsent text');
  // This key has the user's name in the key itself, which is why the check below joins keys and
  // values.
  storage.set('ann_CURRENT_APP_VERSION_KEY_1.0.0', 'Y');
  service[INFO] = () => refused;
  service[MEAL] = () => ({ body: refused.body });

  const replies = await Promise.all([getUserInfoApi({ userId: 'ann' }), getUserMealApi({ userId: 'ann' })]);

  // The HTTP refusal comes back as -1, the one inside a 200 reply keeps its 401; the two together
  // lead to the login screen once.
  expect(replies.map(({ code }) => code)).toEqual([-1, 401]);
  expect(leaveToLogin).toHaveBeenCalledTimes(1);
  expect(store.getState().user.user).toBeNull();
  const device = storage.keys().map((key) => key + storage.get(key));
  expect(device.join()).not.toMatch(/ann|captain|unsent/);
});

test('after a refusal calls wait a second, so that closing screens start no second sign-out', async () => {
  service[INFO] = () => refused;
  await getUserInfoApi({ userId: 'ann' });
  service[INFO] = () => ({ body: { code: 0, msg: null, data: 'here' } });
  await jest.advanceTimersByTimeAsync(999);
  expect(await getUserInfoApi({ userId: 'ann' })).toMatchObject({ code: -1 });
  // The call after 999 ms got its -1 without going out; one millisecond later calls pass again.
  expect(callsTo(INFO)).toBe(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(await getUserInfoApi({ userId: 'ann' })).toMatchObject({ code: 0, data: 'here' });
});

test.each([
  ['data', { body: { code: 0, msg: null, data: { id: 'ann' } } }, { code: -1, data: null }],
  ['a refusal', refused, { code: -1 }],
])('%s that comes after the sign-out does not touch the next user', async (_what, reply, seen) => {
  const info = later();
  service[INFO] = info.reply;
  const call = getUserInfoApi({ userId: 'ann' });
  // Ann's call is still open while she signs out and Bob signs in. Its late reply is turned into
  // -1 even when it holds good data, and a late 401 must not end Bob's session.
  signOut();
  await signIn('bob');
  info.answer(reply);
  expect(await call).toMatchObject(seen);
  expect(store.getState().user.user?.id).toBe('bob');
  expect(storedSession()?.access_token).toBe('access of bob');
});

test('a refusal that was meant for nobody leaves a sign-in alone, under way or done', async () => {
  signOut();
  const info = later();
  const tokens = later();
  service[INFO] = info.reply;
  // Sent while nobody is signed in and answered only after Bob has his session.
  const calls = [getUserInfoApi({ userId: '' }), getUserInfoApi({ userId: '' })];
  service['/auth/v1/token'] = tokens.reply;
  const signingIn = supabase.signInWithPassword({ email: 'bob@example.com', password: 'secret word' });
  service[MEAL] = () => refused;
  // This refusal arrives while Bob's tokens are still on their way, and must not break off his
  // sign-in.
  await getUserMealApi({ userId: '' });
  tokens.answer({ body: sessionOf('bob') });
  await signingIn;
  // Lets the pause after that refusal run out, so it cannot be what shields Bob from the late
  // ones.
  await jest.advanceTimersByTimeAsync(1000);
  info.answer(refused);
  await Promise.all(calls);
  expect(storedSession()?.access_token).toBe('access of bob');
});

test.each([
  ['/email', 0],
  ['/settings', 1],
])('without a session, a refusal on the page %s leads to the login screen %i times', async (page, times) => {
  signOut();
  // The sign-out just above has already led to the login screen, and that call must not count.
  jest.mocked(leaveToLogin).mockClear();
  createCurrentPageUrl(page);
  service[INFO] = () => refused;
  await getUserInfoApi({ userId: 'ann' });
  expect(leaveToLogin).toHaveBeenCalledTimes(times);
});

test.each([
  ['a second press', () => deleteAccount('ann')],
  ['any other call', () => getUserInfoApi({ userId: 'ann' })],
])('the reply to a deletion is lost and %s is refused: the device is cleared', async (_, call) => {
  storage.set('a notice that was seen', 'Y');
  // The path has no answer yet, so the deletion ends as a network failure and its outcome is
  // unknown.
  expect(await deleteAccount('ann')).toBe(false);
  service[deleteUserApi.path] = service[INFO] = () => refused;
  await call();
  // Stricter than after a usual refusal: even the notice, which does not name the user, has to go.
  expect(storage.keys()).toEqual([]);
});

test('the service is told to end this session, and no later one', async () => {
  signOut();
  // The sign-out does not wait for the service; this gives its request the chance to go out.
  await jest.advanceTimersByTimeAsync(0);
  expect(fetch).toHaveBeenCalledWith(expect.stringContaining('/logout?scope=local'), expect.anything());
});

test('signing out needs no network', () => {
  service = {};
  signOut();
  // Checked straight after the call, with no waiting: the local clearing must not depend on a
  // reply.
  expect(storedSession()).toBeNull();
  expect(leaveToLogin).toHaveBeenCalled();
  expect(store.getState().user.user).toBeNull();
});

test('a renewal of tokens under way at the sign-out cannot bring the old session back', async () => {
  const renewal = later();
  service['/auth/v1/token'] = renewal.reply;
  const renewed = supabase.refreshSession();
  // Lets the renewal reach `fetch` first. Signing Bob in replaces the entry for this path, but the
  // request already sent keeps waiting for `renewal`.
  await jest.advanceTimersByTimeAsync(0);
  signOut();
  await signIn('bob');
  renewal.answer({ body: sessionOf('ann') });
  await renewed;
  expect(storedSession()?.access_token).toBe('access of bob');
});

test('no report holds a token, a password or what a call carried', async () => {
  service['/auth/v1/token'] = () => ({ status: 500, body: { msg: 'broken', ...sessionOf('ann') } });
  await getUserInfoApi({ userId: 'ann', email: 'a secret address' });
  service[INFO] = () => ({ status: 500, body: 'no envelope' });
  await getUserInfoApi({ userId: 'ann', email: 'a secret address' });
  // The error carries tokens in its request headers, as a failed call's error may. The report must
  // give the message "timeout" and leave the headers out.
  const error = Object.assign(new Error('timeout'), { config: { headers: sessionOf('ann') }, status: 500 });
  sendLoginErrorToFeishu(`Email: ann@example.com => ${describeFailure(error)}`);

  const reports = sent.filter(({ path }) => path.startsWith('/open-apis/bot/v2/hook/'));
  // One report for the call without a network, one for the status 500, and one for the sign-in
  // error.
  expect(reports).toHaveLength(3);
  expect(reports.map(({ text }) => text).join()).not.toMatch(/access of|refresh of|secret/);
  expect(reports[2]?.text).toContain('timeout');
});
