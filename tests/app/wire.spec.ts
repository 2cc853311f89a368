/*
 * Watches the traffic between the app and its service: refused calls, event uploads, headers,
 * empty replies and the socket. The door fixture plays the service's side, where a test arranges
 * replies or holds them back, then reads what was received. Such arrangements, and listeners for
 * sockets or console lines, come before the step that causes the traffic, since much of it starts
 * as soon as a page opens. Leaving the foreground is used to make the app hand over its queued
 * events.
 */
import type { WebSocket } from '@playwright/test';

import { version } from '../../package.json';
import { enterForeground, leaveForeground, stored, storedSession } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { fromDrawer } from '../support/profile-steps';
import { button, OFFLINE, reported, signInWithPassword, tab, words } from '../support/steps';

const LOG = '/create_tracking_event_async';
const VERSION = '/api/app/user/updateCurrentAppVersionApi';
const CONFIG = '/api/app/common/app-config';

test('two calls refused at once lead to the login screen, once, and leave nothing behind', async ({
  page,
  signedIn,
  door,
}) => {
  const { id, email } = await signedIn();
  // Planted so that the search through the storage further down has a private text to find if
  // signing out left it behind.
  await keep(page, { chat_prefix_7: 'an unsent text' });
  // Both leave as soon as a page opens, and wait for each other here.
  await door('next', { path: VERSION, status: 401 });
  // One refusal comes as a status and the other as a code, so both forms are shown to end the
  // session.
  await door('next', { path: CONFIG, code: 401 });
  const paths = [VERSION, CONFIG];
  for (const path of paths) await door('hold', { path });
  await page.clock.install();
  await page.goto('/settings');
  // Both calls must have arrived before either is answered. Otherwise the first refusal could end
  // the session before the second call is sent, and the two would not meet.
  for (const path of paths) await expect.poll(() => door('calls', { path })).toHaveLength(1);
  await Promise.all(paths.map((path) => door('release', { path })));

  const login = page.getByText('Continue With Email');
  await expect(login).toBeVisible();
  // Runs the timers due in the next two seconds, so a late effect of the second refusal would move
  // the app away from the login screen now.
  await page.clock.runFor(2000);
  await expect(login).toBeVisible();
  await expect.poll(() => door('calls', { path: '/auth/v1/logout' })).toHaveLength(1);

  // What is still to be told to the log server may name who it was about.
  const kept = Object.entries(await stored(page)).filter(([key]) => key !== '@track_queue');
  // Keys and values are joined into one text, so a trace in the name of an entry counts as well as
  // one in its content.
  expect(kept.flat().join('\n')).not.toMatch(new RegExp(`${id}|${email}|access_token|unsent`));

  expect(await reported({ page, door }, 'AppLogin')).toHaveLength(1);
});

test('events of a page that was closed during a slow upload arrive after the next start', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn();
  // The service still records the events of a held upload, but the app gets no answer and cannot
  // know that they arrived.
  await door('hold', { path: LOG });
  await page.goto('/settings');
  await expect(page.getByText('Account Setting')).toBeVisible();
  await leaveForeground(page);
  const ids = async () => (await door('received', { kind: 'events' })).map((row) => row.eventId);
  await expect.poll(async () => (await ids()).length).toBeGreaterThan(1);
  const first = await ids();

  // The page is reloaded while the upload is unanswered, and the hold is lifted only afterwards,
  // so the first page never learns of a success.
  await page.reload();
  await door('release', { path: LOG });
  // Skips what had arrived before the reload. With three ids in the first batch, the entries from
  // index 3 on must contain those three again, in any order and possibly among new ones.
  // Unconfirmed events are thus sent again under the same id.
  await expect.poll(async () => (await ids()).slice(first.length)).toEqual(expect.arrayContaining(first));
});

test('no report, event or log line holds a token, a password or what a call carried', async ({
  page,
  door,
}) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  const password = 'correct horse battery';
  // The last entry is a piece of the user_intro below, so it would betray a report that includes
  // the body of the profile call.
  const secrets = [password, 'a wrong guess', 'between us'];
  await door('user', { email: 'ann@example.com', password, user_intro: 'This stays between us' });
  await page.goto('/email');
  await signInWithPassword(page, 'ann@example.com', 'a wrong guess');
  await expect(page.getByText('Login failed').first()).toBeVisible();

  // It carries the whole profile.
  await door('next', { path: '/api/app/user/updateUserInfoApi', status: 500 });
  await door('next', { path: VERSION, drop: 'before' });
  await signInWithPassword(page, 'ann@example.com', password);
  await expect(page.getByTestId('tab-index')).toBeVisible();
  await leaveForeground(page);

  const reports = () => door('received', { kind: 'reports' });
  // Waits for at least three reports, and then for three events, so that there is material to
  // search; an empty record would hold no secret either.
  await expect.poll(async () => (await reports()).length).toBeGreaterThan(2);
  await expect.poll(async () => (await door('received', { kind: 'events' })).length).toBeGreaterThan(2);
  // The tokens exist only after the successful login, which is why they join the list this late.
  const session = await storedSession(page);
  secrets.push(session.access_token, session.refresh_token);
  const told = JSON.stringify([await reports(), await door('received', { kind: 'events' }), lines]);
  // Filtering instead of testing one by one makes a failure list each secret that was found.
  expect(secrets.filter((secret) => told.includes(secret))).toEqual([]);
});

const MEMORIES = '/api/app/memory/getMemoryListBySortApi';
const QUESTION = { formkey: 'a', type: 'checkbox', label: 'How often?', options: null, selected: null };
// Each entry gives the route to open, the call whose reply is replaced, the reply with null where
// a list belongs, and a text that shows the page was still drawn. In the form entry the null sits
// deeper, in the options of a question.
for (const [address, path, data, shown] of [
  ['/faq-lists', '/api/go/user/search_faq', { items: [{ title: 'Other', q: null }] }, 'Other'],
  ['/form', '/api/app/common/get-form', { data: { options: [QUESTION] } }, 'How often?'],
  [
    '/community',
    '/api/go/post/check_ai_post_free',
    { freeLeft: 1, freeDay: 0, freeLimits: null },
    'Welcome Gift',
  ],
  ['/community', '/api/go/post/get_post_list', { items: null, total: 0 }, 'New Post'],
  ['/connection', '/api/app/post/getConnectedRolesApi', { items: null, total: 0 }, 'Invite More Friends'],
  ['/memory-index?convId=1', MEMORIES, { items: null }, 'The character has no memories yet.'],
] as const)
  test(`null counts as an empty list in the reply of ${path}`, async ({ page, signedIn, door }) => {
    await signedIn();
    // Three times, so that a repeated call also meets the null and cannot hide a failure behind a
    // normal reply.
    await door('next', { path, times: 3, data });
    await Promise.all([page.waitForResponse(`**${path}`), page.goto(address)]);
    await expect(words(page, shown).first()).toBeVisible();
    await expect(words(page, OFFLINE)).toBeHidden();
  });

test('a call tells who calls and from which page; nobody sends no key and empty tokens', async ({
  page,
  signedIn,
  door,
}) => {
  // Returns the headers of the earliest recorded call to a path, and waits until there is one. The
  // path therefore has to be one whose first call is the call of interest; later ones are not
  // looked at.
  const firstTo = async (path: string) => {
    await expect.poll(() => door('calls', { path })).not.toEqual([]);
    return (await door('calls', { path }))[0]!.headers;
  };
  // Opened before signedIn runs, so the first call for the configuration is made by nobody.
  await page.goto('/login');
  const nobody = await firstTo(CONFIG);
  expect(nobody).toMatchObject({ 'app-version': version, platform: 'android', 'authorization-token': '' });
  // Looks at the names of the headers, because the key must be absent, not merely empty like the
  // token above.
  expect(Object.keys(nobody)).not.toContain('app-client-key');

  const { email } = await signedIn();
  await page.goto('/profile');
  await fromDrawer(page, 'Language');
  await button(page, 'Confirm').click();
  // The record shows a mark in place of a real token, which still differs from the empty value
  // sent when nobody is signed in. The two page headers name the page the call comes from and the
  // one visited before it.
  expect(await firstTo('/api/app/user/setAppLanguageApi')).toMatchObject({
    'app-client-key': email,
    'app-auth-method': 'email',
    'authorization-token': '[hidden]',
    'page-url': 'APP:/language-setting',
    'referer-page-url': 'APP:/profile',
  });
});

test('one socket is open while a user is signed in, and brings news to the tab bar', async ({
  page,
  signedIn,
  door,
}) => {
  const sockets: WebSocket[] = [];
  page.on('websocket', (socket) => sockets.push(socket));
  const { id } = await signedIn();
  // With no tasks to report, the tab starts without a dot, so one that appears later can be put
  // down to the socket event.
  await door('next', { path: '/api/app/user/getUserTasksDetailApiV2', data: { details: [] }, times: 9 });
  await page.goto('/');
  const dots = tab(page, 'Profile').getByTestId('red-dot');
  await expect(tab(page, 'Profile')).toBeVisible();
  await expect(dots).toHaveCount(0);
  // An event sent before the socket is ready may reach nobody, so sending and looking are repeated
  // as a pair. The short timeout keeps a failed round from using up the time for the next.
  await expect(async () => {
    await door('socket', { userId: id, event: 'newNotification', data: {} });
    await expect(dots).not.toHaveCount(0, { timeout: 500 });
  }).toPass();
  // Compares the whole list of sockets seen so far: a second one, or one for another user, would
  // fail here.
  expect(sockets.map((socket) => new URL(socket.url()).searchParams.get('userId'))).toEqual([id]);

  // The service would end it too, as soon as it hears of the sign-out.
  await door('next', { path: '/auth/v1/logout', drop: 'before' });
  await tab(page, 'Profile').click();
  await fromDrawer(page, 'Log Out');
  await expect.poll(() => sockets.map((socket) => socket.isClosed())).toEqual([true]);
});

test('a phone that has slept opens its connection anew, since the old one is dead', async ({
  page,
  signedIn,
}) => {
  // A new socket counts as connected only when a frame beginning with 40 has come in, not as soon
  // as it is created. Call this before the step that opens the socket, or its event may be missed.
  const connected = () =>
    page
      .waitForEvent('websocket')
      .then((socket) =>
        socket.waitForEvent('framereceived', ({ payload }) => String(payload).startsWith('40')),
      );
  await signedIn();
  await page.clock.install();
  await Promise.all([connected(), page.goto('/')]);
  await leaveForeground(page);
  // Only the time of day jumps; timers do not fire for the minute that was skipped. The app has to
  // notice the gap itself when it returns to the foreground.
  await page.clock.setSystemTime(Date.now() + 60_000);
  await Promise.all([connected(), enterForeground(page)]);
});
