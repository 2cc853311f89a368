/*
 * Browser tests of what happens when calls to the service fail or stall: refused sessions, a held
 * upload, and errors that get reported. Each test first arranges the service's answers through
 * `door`, then drives the page, and at the end compares what the service received with what the
 * page stored or logged. The arranging has to come before the navigation or click that sends the
 * call, or the call would get an ordinary answer.
 */
import { leaveForeground, stored } from './device';
import { expect, keep, test } from './kivotalk';

const LOG = '/create_tracking_event_async';
const VERSION = '/api/app/user/updateCurrentAppVersionApi';
const CONFIG = '/api/app/common/app-config';

test('two calls refused at once lead to the login screen, once, and leave nothing behind', async ({
  page,
  signedIn,
  door,
}) => {
  const { id, email } = await signedIn();
  await keep(page, { chat_prefix_7: 'an unsent text' });
  // Both leave as soon as a page opens, and wait for each other here.
  await door('next', { path: VERSION, status: 401, delay: 300 });
  // One refusal is an HTTP status, the other a code, so both forms are under way together.
  await door('next', { path: CONFIG, code: 401, delay: 300 });
  await page.goto('/settings');

  const login = page.getByText('Continue With Email');
  await expect(login).toBeVisible();
  // A second logout or redirect would come late; without this pause the count below could pass
  // before it happened.
  await page.waitForTimeout(2000);
  await expect(login).toBeVisible();
  expect(await door('calls', { path: '/auth/v1/logout' })).toHaveLength(1);

  // What is still to be told to the log server may name who it was about.
  const kept = Object.entries(await stored(page)).filter(([key]) => key !== '@track_queue');
  // Flattening the entries puts keys as well as values under the check, and `unsent` catches the
  // chat text kept above.
  expect(kept.flat().join('\n')).not.toMatch(new RegExp(`${id}|${email}|access_token|unsent`));

  await leaveForeground(page);
  await expect
    .poll(async () =>
      (await door('received', { kind: 'events' })).filter((row) => row.eventName === 'AppLogin'),
    )
    .toHaveLength(1);
});

test('events of a page that was closed during a slow upload arrive after the next start', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn();
  await door('hold', { path: LOG });
  await page.goto('/settings');
  await expect(page.getByText('Account Setting')).toBeVisible();
  await leaveForeground(page);
  const ids = async () => (await door('received', { kind: 'events' })).map((row) => row.eventId);
  await expect.poll(async () => (await ids()).length).toBeGreaterThan(1);
  const first = await ids();

  await page.reload();
  await door('release', { path: LOG });
  // Ids received before the reload are cut off, so the same ones must come again: after [a, b], a
  // list of [a, b, c, a, b] leaves [c, a, b], which passes. Order and newer events don't matter.
  await expect.poll(async () => (await ids()).slice(first.length)).toEqual(expect.arrayContaining(first));
});

test('no report, event or log line holds a token, a password or what a call carried', async ({
  page,
  door,
}) => {
  const lines: string[] = [];
  // Listening starts before the first navigation, so that messages from the page's start are
  // collected too.
  page.on('console', (message) => lines.push(message.text()));
  const password = 'correct horse battery';
  const secrets = [password, 'a wrong guess', 'between us'];
  await door('user', { email: 'ann@example.com', password, user_intro: 'This stays between us' });
  await page.goto('/email');
  await page.getByPlaceholder('Enter your email').fill('ann@example.com');
  await page.getByPlaceholder('Enter your password').fill('a wrong guess');
  await page.getByTestId('email-submit').click();
  await expect(page.getByText('Login failed').first()).toBeVisible();

  // It carries the whole profile.
  await door('next', { path: '/api/app/user/updateUserInfoApi', status: 500 });
  await door('next', { path: VERSION, drop: 'before' });
  await page.getByPlaceholder('Enter your password').fill(password);
  await page.getByTestId('email-submit').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  await leaveForeground(page);

  const reports = () => door('received', { kind: 'reports' });
  // Waiting for several reports and events keeps the search below from passing on empty lists.
  await expect.poll(async () => (await reports()).length).toBeGreaterThan(2);
  await expect.poll(async () => (await door('received', { kind: 'events' })).length).toBeGreaterThan(2);
  const session = JSON.parse((await stored(page)).SUPABASE_STORAGE_KEY!);
  // The tokens exist only after the sign-in, so they join the secrets here, before the search.
  secrets.push(session.access_token, session.refresh_token);
  const told = JSON.stringify([await reports(), await door('received', { kind: 'events' }), lines]);
  // Filtering the secrets, rather than testing for one, makes a failure show which of them got
  // out.
  expect(secrets.filter((secret) => told.includes(secret))).toEqual([]);
});
