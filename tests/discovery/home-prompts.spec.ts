/*
 * Checks which dialog greets the user on opening the app, and which one has to wait. The content
 * notice comes before the activity, and so does an update, which may be put off unless it is
 * forced. `door` publishes an update or an activity before the page opens, and what the user has
 * already answered is kept in `localStorage`, so a reload shows what the app remembers.
 */
import type { Page } from '@playwright/test';

import { atHome } from '../support/home-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, reported, sentTo, signInWithPassword } from '../support/steps';

/**
 * Can wait as it stands. The tests that force it add `is_update: true` to a copy.
 */
const VERSION = {
  version: '1.3',
  title: 'Fresh paint',
  content: '<p>Faster chats</p>',
  url: 'https://example.com/app',
};
const ACTIVITY = { id: 'spring', title: 'Spring fair', content: 'Come **early**', showClose: true };
const ACTIVITY_CHECK = '/api/app/check-activity';

/**
 * Used before `goto`, since the app has to find the flag in this state when it starts.
 */
const onNewDevice = (page: Page) => keep(page, { HAS_SHOW_CHECK_AGE_MODAL: '' });

test('an adult confirms the content notice, and only then comes the news', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn({ age: 18 });
  await onNewDevice(page);
  await door('publish', { activity: ACTIVITY });
  // The answer is awaited so that the activity is known to the app while the notice is up. Its
  // absence below is then a matter of order and not of a slow call. Listening starts along with
  // `goto`, or the answer could be missed.
  await Promise.all([page.waitForResponse(`**${ACTIVITY_CHECK}`), page.goto('/')]);
  await expect(heading(page, 'Content Notice')).toBeVisible();
  // The box starts out ticked: this click clears it and disables Confirm, and the next one ticks
  // it again.
  await page.getByRole('checkbox').click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await expect(heading(page, ACTIVITY.title)).toBeHidden();
  await page.getByRole('checkbox').click();
  await button(page, 'Confirm').click();
  await expect(heading(page, ACTIVITY.title)).toBeVisible();
  await page.reload();
  await expect(heading(page, ACTIVITY.title)).toBeVisible();
});

for (const [link, path] of [
  ['Terms of services', '/service'],
  ['No, I’m already 18 or older', '/settings'],
] as const)
  test(`a minor's notice leads to ${path}, and is gone for good`, async ({ page, signedIn }) => {
    await signedIn({ age: 17 });
    await onNewDevice(page);
    await page.goto('/');
    await expect(heading(page, 'Limited Content Notice')).toBeVisible();
    await page.getByText(link).click();
    await expect(page).toHaveURL(path);
    // Following a link counts as having seen the notice, though nothing was confirmed.
    expect(await page.evaluate(() => localStorage.HAS_SHOW_CHECK_AGE_MODAL)).toBe('Y');
  });

test('an update that can wait is quiet for an hour, in which the activity shows', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await door('publish', { version: VERSION, activity: ACTIVITY });
  await page.goto('/');
  await expect(page.getByText('Faster chats')).toBeVisible();
  await button(page, 'Later').click();
  await expect(heading(page, VERSION.title)).toBeHidden();
  // The activity is not even asked for while an update is offered, and closing that offer does not
  // make up for it before the next start.
  expect(await sentTo(door, ACTIVITY_CHECK)).toEqual([]);

  await page.reload();
  await expect(heading(page, ACTIVITY.title)).toBeVisible();
  // 61 minutes is just past the hour. The browser and the service are moved by the same amount, so
  // that they agree on the time.
  await page.clock.setSystemTime(Date.now() + 61 * 60_000);
  await door('clock', { advance: 61 * 60_000 });
  await page.reload();
  await expect(heading(page, VERSION.title)).toBeVisible();
});

test('a forced update opens the store and cannot be left', async ({ page, context, door, signedIn }) => {
  // Set on the context, because the store opens in a page of its own that a route on `page` would
  // not cover.
  await context.route(VERSION.url, (route) => route.fulfill({ body: 'Store' }));
  await signedIn();
  await door('publish', { version: { ...VERSION, is_update: true } });
  await page.goto('/');
  const [store] = await Promise.all([context.waitForEvent('page'), button(page, 'Update Now').click()]);
  await expect(store).toHaveURL(VERSION.url);
  await page.keyboard.press('Escape');
  await expect(heading(page, VERSION.title)).toBeVisible();
  await expect(button(page, 'Later')).toBeHidden();
});

test('a forced update covers whatever screen is in front when the check answers', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await door('publish', { version: { ...VERSION, is_update: true } });
  // Keeps the answer back until another tab is in front, so the dialog cannot have been opened
  // over the home tab first.
  await door('hold', { path: '/api/app/check-update' });
  await page.goto('/');
  await page.getByTestId('tab-chat-history').click();
  await expect(page).toHaveURL('/chat-history');
  await door('release', { path: '/api/app/check-update' });
  await expect(heading(page, VERSION.title)).toBeVisible();
  // Going back changes the screen below but must not take the dialog away.
  await page.goBack();
  await expect(page).toHaveURL('/');
  await expect(heading(page, VERSION.title)).toBeVisible();
});

for (const address of ['/chat-history', '/messages?type=store'])
  test(`a forced update is due when a link opens the app at ${address}`, async ({ page, door, signedIn }) => {
    await signedIn();
    await door('publish', { version: { ...VERSION, is_update: true } });
    await page.goto(address);
    await expect(heading(page, VERSION.title)).toBeVisible();
  });

test('a forced update is due after a sign-in, also when the start before it had no network', async ({
  page,
  door,
  signedIn,
}) => {
  const { email, password } = await signedIn();
  // Makes the next start a signed-out one, while the account stays and can sign in below.
  await keep(page, { SUPABASE_STORAGE_KEY: '' });
  await door('publish', { version: { ...VERSION, is_update: true } });
  // The check at the start is lost on its way. The dialog can therefore come only from a check
  // that is made again later.
  await door('next', { path: '/api/app/check-update', drop: 'before' });
  await page.goto('/');
  await page.getByText('Continue With Email').click();
  await signInWithPassword(page, email, password);
  await expect(heading(page, VERSION.title)).toBeVisible();
});

test('an activity without controls can be closed, and the next one still comes', async ({
  page,
  door,
  signedIn,
}) => {
  // Without a confirm button and with `showClose` off there would be no way out, so Close is
  // offered all the same.
  await door('publish', { activity: { ...ACTIVITY, showClose: false } });
  await atHome({ page, door, signedIn });
  await button(page, 'Close').click();
  await expect(heading(page, ACTIVITY.title)).toBeHidden();

  const confirm = { showConfirmButton: true, confirmButton: 'Join', isJumpApp: true, url: '/follow' };
  // Another id, as the app keeps the id of the activity it has dealt with. This one has a button
  // of its own, and Close is then left out.
  await door('publish', { activity: { id: 'summer', title: 'Summer fair', ...confirm } });
  await page.reload();
  await expect(heading(page, 'Summer fair')).toBeVisible();
  await expect(button(page, 'Close')).toBeHidden();
  await button(page, 'Join').click();
  await expect(page).toHaveURL('/follow');
  await expect.poll(() => reported({ page, door }, 'specialoffer_click')).toHaveLength(1);
  expect(await page.evaluate(() => localStorage.PER_ACTIVITY_DIALOG_SHOW)).toBe('summer');
});
