/*
 * Covers what the app does besides showing the feed: the loads at the start, news over the socket,
 * tapped notifications, and the change from one user to the next. News is sent through `door` and
 * shows up as a toast or a red dot, or as a call that is made again. The socket connects some time
 * after the page, so `tellOfDiary` repeats its message until the toast appears, and later messages
 * can rely on the connection.
 */
import type { Page } from '@playwright/test';

import { member, openCards } from '../support/community-steps';
import { newsSwitch } from '../support/device';
import { expectBalance } from '../support/hearts-steps';
import { atHome, FEED, FIRST, tapNotification } from '../support/home-steps';
import { expect, keep, test } from '../support/kivotalk';
import { fromDrawer } from '../support/profile-steps';
import { button, heading, scrollTo, sentTo, signInWithPassword, tab, type Tools } from '../support/steps';

/**
 * The '&' in the name has a purpose: put into an address without encoding, it would cut `roleName`
 * short.
 */
const DIARY = { role_name: 'Tom & Jo', toast_string: 'wrote about you', year: 2026, month: 3, day: 9 };

/** Sends until it is heard: the socket connects a moment after the page stands. */
const tellOfDiary = ({ page, door }: Pick<Tools, 'page' | 'door'>, userId: string, ids = {}) =>
  expect(async () => {
    await door('socket', { userId, event: 'updateDiary', data: { ...DIARY, ...ids } });
    // A short limit, because a message sent too early is lost and has to be sent again. More than
    // one may therefore arrive, so a test must not count them.
    await expect(page.getByText(DIARY.toast_string)).toBeVisible({ timeout: 1000 });
  }).toPass();

async function signInAs(page: Page, { email, password }: { email: string; password: string }) {
  // Needs the screen that offers the ways to sign in, so the caller has to be signed out by then.
  await page.getByText('Continue With Email').click();
  await signInWithPassword(page, email, password);
}

const BEN = { email: 'ben@example.com', password: 'a long password' };

test('the start loads what the other tabs need, once', async ({ page, door, signedIn }) => {
  const { id: userId } = await atHome({ page, door, signedIn });
  // One entry in the expected list means one call: a second, even with the same body, would fail.
  for (const path of ['/api/go/user/get_forum_config', '/api/app/notification/updateRedDotApi'])
    await expect.poll(() => sentTo(door, path)).toEqual([{ userId }]);
  expect(await sentTo(door, '/api/app/role/getKeywordConfigApi')).toHaveLength(1);
});

test('a new diary entry marks the chats tab until its toast leads to that day', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  const { roleId } = await door('sample');
  const { conv_id } = await door('chat', { userId, roleId, messages: 3 });
  await page.goto('/');
  const dot = page.getByTestId('tab-chat-history').getByTestId('red-dot');
  // Once a card stands, the missing dot says something. On a blank page it would be missing
  // anyway.
  await expect(button(page, FIRST)).toBeVisible();
  await expect(dot).toHaveCount(0);

  await tellOfDiary({ page, door }, userId, { conv_id, role_id: roleId });
  await expect(dot.first()).toBeAttached();
  await page.getByText(DIARY.toast_string).click();
  await expect(page).toHaveURL(/diary-detail/);
  // Compared as a whole, so a parameter too many fails as well. Numbers come back from an address
  // as text, 2026 as '2026'.
  expect(Object.fromEntries(new URL(page.url()).searchParams)).toEqual({
    convId: conv_id,
    source: 'toast',
    roleName: 'Tom & Jo',
    year: '2026',
    month: '3',
    day: '9',
    roleId,
  });
  await expect(page.getByText(DIARY.toast_string)).toBeHidden();
  await expect(dot).toHaveCount(0);
  // Finds the call by 'read' in its path, in either case, and expects it once, with the
  // conversation of the toast.
  await expect
    .poll(async () => (await door('calls')).filter(({ path }) => /read/i.test(path)))
    .toMatchObject([{ body: { convId: conv_id } }]);
});

test('a comment on a post has the dot of the community read again', async ({ page, door, signedIn }) => {
  const { id: userId } = await atHome({ page, door, signedIn });
  const asked = async () => (await sentTo(door, '/api/go/post/check_post_notification_dot')).length;
  await expect.poll(asked).toBe(1);
  // The toast proves that the socket is connected. The comment after it can then be sent a single
  // time, and the count goes from 1 to exactly 2.
  await tellOfDiary({ page, door }, userId);
  await door('socket', { userId, event: 'updatePostV2', data: {} });
  await expect.poll(asked).toBe(2);
});

test('after an outage the app reads what nobody could tell, and the feed stays in its place', async ({
  page,
  door,
  signedIn,
}) => {
  const tools = { page, door, signedIn };
  const { userId, seed } = await member(tools);
  const [chat] = await seed<{ conv_id: string }[]>('chats');
  const posts = await seed('posts', { count: 25 });
  const turnNews = await newsSwitch(page);
  await page.goto('/community');
  // 'Post 22' is `posts[21]`, as the names count from one and the list from zero. It lies far
  // enough down to show whether the feed jumps.
  const card = openCards(page).filter({ hasText: 'Post 22' });
  await scrollTo(page, card);

  // Everything up to the second `turnNews` happens while the news is off, so the app can learn of
  // it only by reading again.
  await turnNews(false);
  await seed('post-comments', { postId: posts[21], count: 2 });
  await seed('notices');
  await door('socket', { userId, event: 'updateDiary', data: chat });
  await door('user', { email: 'ann@example.com', messages: 300 });
  await turnNews(true);

  // The new comment shows that the feed was read again, and the next line that this did not move
  // it.
  await expect(card).toContainText('Comment 1');
  await expect(card).toBeInViewport();
  for (const place of [
    button(page, 'Message Assistant'),
    page.getByTestId('tab-chat-history'),
    tab(page, 'Profile'),
  ])
    await expect(place.getByTestId('red-dot').first()).toBeVisible();
  await expectBalance(tools, 300);
});

// Neither address is the home tab, so listening must not depend on that tab having been opened.
for (const path of ['/profile', '/settings'])
  test(`the service's news is heard when a link opened the app at ${path}`, async ({
    page,
    door,
    signedIn,
  }) => {
    const { id: userId } = await signedIn();
    await page.goto(path);
    await tellOfDiary({ page, door }, userId);
  });

test('a tapped notification opens its screen when a link opened the app at another tab', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  // Stored before the app opens, as a tap that started it would leave it.
  await keep(page, { tapped_notification: JSON.stringify({ toRouter: '/follow' }) });
  await page.goto('/chat-history');
  await expect(page).toHaveURL(/\/follow$/);
});

test('a tapped notification opens its screen once, and nothing outside of the app', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await door('user', BEN);
  await keep(page, { tapped_notification: JSON.stringify({ toRouter: '/follow' }) });
  await page.goto('/');
  await expect(page).toHaveURL(/\/follow$/);
  await button(page, 'Back').click();
  // Begins with a slash like a path of the app, but a browser reads two slashes as the start of
  // another host.
  await tapNotification(page, '//example.com');
  await page.getByTestId('tab-profile').click();
  await fromDrawer(page, 'Log Out');
  await signInAs(page, BEN);
  // Signing in opens the home tab again. Seeing the feed here means that the stored '/follow' was
  // used up the first time.
  await expect(button(page, FIRST)).toBeInViewport();
  await tapNotification(page, '/search?tag=Cozy');
  await expect(page).toHaveURL(/search\?tag=Cozy/);
});

test('after a refused session the next user starts afresh, under one home tab', async ({
  page,
  door,
  signedIn,
}) => {
  const ann = await atHome({ page, door, signedIn });
  const ben = await door('user', BEN);
  await tab(page, 'Popular').click();
  await tellOfDiary({ page, door }, ann.id);
  // Opening the role makes this call, and its status 401 ends the session while the toast for the
  // first user is still due to go.
  await door('next', { path: '/api/go/role/get_role_info', status: 401 });
  await tapNotification(page, `/role/${(await door('sample')).roleId}`);
  await expect(page).toHaveURL(/login/);
  await expect(page.getByText(DIARY.toast_string)).toBeHidden();

  // Calls are refused for a second after a forced sign-out.
  await page.waitForTimeout(1000);
  // The device would otherwise remember that the notice was shown, and it would not come for the
  // second user.
  await page.evaluate(() => localStorage.removeItem('HAS_SHOW_CHECK_AGE_MODAL'));
  await signInAs(page, BEN);
  await expect(heading(page, 'Content Notice')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(button(page, FIRST)).toBeInViewport();
  expect((await sentTo(door, FEED)).at(-1)).toMatchObject({ page: 1, userId: ben.id });
  // `toHaveCount` counts hidden elements too, so a home tab left over from the first user would
  // make it two.
  await expect(page.getByText('👍 Recommend')).toHaveCount(1);
});
