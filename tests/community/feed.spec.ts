/*
 * Checks the community feed: the daily gift of free unlocks, paid unlocks, refreshing,
 * notifications and the circle of characters who may post. Locked and open cards are counted as
 * the tests go along, because an unlock moves a card from one group to the other. `seed` prepares
 * posts and quotas before the page is opened. Calls to the service are held, refused or cut off to
 * see that late or lost replies neither undo what the user did nor charge twice.
 */
import type { Page } from '@playwright/test';

import { chooseCircle, dialog, lockedCards, member, openCards, POST_API } from '../support/community-steps';
import { expectBalance } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import {
  button,
  drag,
  heading,
  OFFLINE,
  openTab,
  reported,
  scrollTo,
  seen,
  sentTo,
  words,
} from '../support/steps';

const UNLOCK = `${POST_API}unlock_post`;
const LIST = `${POST_API}get_post_list`;

const unlockFirst = (page: Page) => button(lockedCards(page).first(), 'Unlock').click();
const price = (page: Page) => lockedCards(page).first().getByTestId('price');

test('a first visit: the gift, a free unlock, new posts', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/community');
  // One gift of five free unlocks. The unlock below uses one, so the next card says Free(4/5).
  await expect(seen(page, 'claimed-day')).toHaveText(['+5D1']);
  await expect(words(page, 'Claim more tomorrow')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(lockedCards(page)).toHaveCount(3);
  await expect(words(page, 'No new posts. Unlock first.')).toBeVisible();

  await unlockFirst(page);
  await expect(openCards(page)).toHaveCount(1);
  await expect(price(page)).toHaveText('Free(4/5)');
  await button(page, 'New posts. Tap to refresh.').click();
  await expect(lockedCards(page)).toHaveCount(3);
  expect(
    await reported({ page, door }, 'postgift_drop', 'post_unclock_click', 'post_refresh_click'),
  ).toHaveLength(3);

  await page.reload();
  await expect(price(page)).toHaveText('Free(4/5)');
  await expect(dialog(page)).toBeHidden();
});

test('midnight ends the day’s free unlocks and brings the next gift', async ({ page, door, signedIn }) => {
  await member({ page, door, signedIn });
  await page.clock.install();
  await page.goto('/community');
  await expect(price(page)).toHaveText('Free(5/5)');
  // freeDay counts from 0, so 2 is the third day: freeLimits[2] gives the 2 after the slash,
  // freeLeft the 2 before it, and three days are marked as claimed.
  await door('next', {
    path: `${POST_API}check_ai_post_free`,
    code: 0,
    data: { freeLeft: 2, freeDay: 2, freeLimits: [5, 3, 2] },
  });
  // setHours(24, 0, 1) is one second past the coming midnight. It is worked out in the page,
  // because the page's clock and time zone decide when the day ends.
  await page.clock.fastForward(await page.evaluate(() => new Date().setHours(24, 0, 1) - Date.now()));
  await expect(seen(page, 'claimed-day')).toHaveCount(3);
  await expect(words(page, 'Claim more tomorrow')).toBeHidden();
  await expect(price(page)).toHaveText('Free(2/2)');
});

test('an empty feed opens the form, but not over another tab', async ({ page, door, signedIn }) => {
  const { seed } = await member({ page, door, signedIn });
  await seed('posts', { count: 0 });
  await page.goto('/community');
  await expect(heading(page, 'New Post')).toBeVisible();

  await door('hold', { path: LIST });
  await page.goto('/');
  await openTab(page, 'Community');
  await expect.poll(() => sentTo(door, LIST)).toHaveLength(2);
  await openTab(page, 'Home');
  // Filtered by method, as a preflight request would have the same address.
  const arrived = page.waitForResponse(
    (reply) => reply.url().endsWith(LIST) && reply.request().method() === 'POST',
  );
  await door('release', { path: LIST });
  await (await arrived).finished();
  // Proof that the feed behind the other tab has taken in the empty list; before that, a missing
  // form would mean nothing.
  await expect(page.getByText('There are no posts here.')).toBeAttached();
  await expect(heading(page, 'New Post')).toBeHidden();
});

test('a failed load says so, and a failed quota check shows the price', async ({ page, door, signedIn }) => {
  await member({ page, door, signedIn });
  // Refused nine times so that repeated checks fail as well, while the list fails once and then
  // loads.
  await door('next', { path: `${POST_API}check_ai_post_free`, code: 500, times: 9 });
  await door('next', { path: LIST, code: 500 });
  await page.goto('/community');
  await words(page, OFFLINE).click();
  await expect(price(page)).toHaveText('20');
});

test('paying: cancelled in time, accepted, tapped twice, too poor', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  // The price is 20 less 20%, so 16. Forty hearts pay for two unlocks: 40 - 16 = 24, 24 - 16 = 8,
  // and the third finds too little.
  const { seed } = await member(tools, { newyear_group: 'B', messages: 40 });
  await seed('post-quota');
  await page.goto('/community');
  await expect(price(page)).toHaveText('16-20%');

  await unlockFirst(page);
  // Unlock and Close are pressed within one call, so the cancelling comes before the payment
  // leaves. No change on the page tells that a request will stay away, hence the fixed wait
  // afterwards.
  await button(dialog(page), 'Unlock').evaluate(async (unlock: HTMLElement) => {
    unlock.click();
    await Promise.resolve();
    document.querySelector<HTMLElement>('[role=dialog] [aria-label=Close]')!.click();
  });
  await page.waitForTimeout(800);
  expect(await sentTo(door, UNLOCK)).toEqual([]);

  await unlockFirst(page);
  await button(dialog(page), 'Unlock').click();
  await expect(openCards(page)).toHaveCount(1);
  await expectBalance(tools, 24);

  await expect(dialog(page)).toBeHidden();
  // This time no dialog asks, and the second press on the same button must not pay again.
  await button(lockedCards(page).first(), 'Unlock').evaluate(async (unlock: HTMLElement) => {
    unlock.click();
    await Promise.resolve();
    unlock.click();
  });
  await expect(openCards(page)).toHaveCount(2);
  await expectBalance(tools, 8);
  expect(await sentTo(door, UNLOCK)).toHaveLength(2);

  await unlockFirst(page);
  await expect(dialog(page)).toHaveCount(1);
  await expect(lockedCards(page)).toHaveCount(1);
  await expectBalance(tools, 8);
});

test('a paid unlock whose reply is lost opens the post all the same', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  await keep(page, { POST_UNLOCK_NOT_SHOW_KEY: 'Y' });
  const { seed } = await member(tools);
  await seed('post-quota');
  await page.goto('/community');
  // Without `times` the reply is lost at each attempt, though the service has carried out the
  // unlock. The post must open and be charged once: 100 - 20 = 80.
  await page.route(`**${UNLOCK}`, (route) => route.fetch().then(() => route.abort()));
  await unlockFirst(page);
  await expect(openCards(page)).toHaveCount(1);
  await expectBalance(tools, 80);
});

test('a slow refresh undoes no unlock, change or delete', async ({ page, door, signedIn }) => {
  await keep(page, { POST_CHANGE_NOT_SHOW_KEY: 'Y' });
  await member({ page, door, signedIn });
  await page.goto('/community');
  await expect(lockedCards(page)).toHaveCount(3);
  const before = await lockedCards(page).allInnerTexts();
  // The refresh is kept waiting while one card is deleted, one unlocked and one changed. Its list
  // then arrives late and must not bring back the earlier state of those three.
  await door('hold', { path: LIST });
  await drag(page, [40, 200], [0, 150]);
  await expect.poll(() => sentTo(door, LIST)).toMatchObject([{ isCreateNew: false }, { isCreateNew: true }]);

  await button(lockedCards(page).first(), 'Delete').click();
  await button(dialog(page), 'Delete').click();
  await expect(lockedCards(page)).toHaveCount(2);
  await unlockFirst(page);
  await expect(openCards(page)).toHaveCount(1);
  await button(lockedCards(page), 'Change').click();
  // Waits until the remaining card contains none of the three former first lines, so that the text
  // read next is the changed one.
  await expect(lockedCards(page)).not.toContainText(
    new RegExp(before.map((text) => text.split('\n')[0]).join('|')),
  );
  const changed = await lockedCards(page).innerText();

  await door('release', { path: LIST });
  // The button can be used once the refresh is through; checked earlier, the cards would prove
  // nothing.
  await expect(button(page, 'New posts. Tap to refresh.')).toBeEnabled();
  await expect(openCards(page)).toHaveCount(1);
  expect(await lockedCards(page).allInnerTexts()).toEqual([changed]);
});

test('a notification leads to its post; a failed visit keeps the dot', async ({ page, door, signedIn }) => {
  const { seed } = await member({ page, door, signedIn });
  const posts = await seed('posts', { count: 20 });
  // posts[14] is the fifteenth post, the one that reads 'Post 15'.
  await seed('post-comments', { postId: posts[14] });
  await door('next', { path: `${POST_API}get_post_notification`, code: 500 });
  await page.goto('/community');
  const mailbox = button(page, 'Message Assistant');
  await mailbox.click();
  await expect(words(page, OFFLINE)).toBeVisible();
  await button(page, 'Back').click();
  await expect(mailbox.getByTestId('red-dot')).toBeVisible();

  await mailbox.click();
  await seen(page, 'post-notification').click();
  await expect(words(page, 'Post 15')).toBeInViewport();
  await expect(mailbox.getByTestId('red-dot')).toBeHidden();
});

test('the circle: five seats, pages, a refused save, an opening offline', async ({
  page,
  door,
  signedIn,
}) => {
  const SAVE = `${POST_API}connect_role`;
  await member({ page, door, signedIn }, { connections: 7 });
  await page.goto('/community');
  await chooseCircle(page, 5);
  const rows = dialog(page).getByRole('checkbox');
  const tick = dialog(page).getByRole('checkbox', { name: 'AIs can comment on each other.' });

  await button(page, 'Who can post').click();
  await expect(words(page, 'Seats 5/5')).toBeVisible();
  await expect(rows.nth(5)).toBeDisabled();
  await rows.first().click();
  await tick.click();
  await scrollTo(page, dialog(page).getByText('For you').nth(4));
  await door('next', { path: SAVE, code: 500 });
  await button(page, 'Save').click();
  await expect(dialog(page).getByText('Something went wrong')).toBeVisible();
  await button(page, 'Save').click();
  await expect(dialog(page)).toBeHidden();
  // Three saves arrived: the one by chooseCircle with five ids, the refused one and the accepted
  // one. The last holds those ids without the first, so the refusal lost neither the changed seats
  // nor the tick.
  const [first, , last] = await sentTo(door, SAVE);
  expect(last).toEqual({ roleIds: (first!.roleIds as string[]).slice(1), canAiSee: false });

  await button(page, 'Who can post').click();
  await rows.first().click();
  await tick.click();
  await expect(words(page, 'Seats 3/5')).toBeVisible();
  // Escape drops both changes. The candidates then fail to load, and the dialog still has to show
  // the saved circle: four seats, with the tick off.
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toBeHidden();
  await door('next', { path: `${POST_API}get_role_connect_candidate`, code: 500 });
  await button(page, 'Who can post').click();
  await expect(rows.first()).toBeChecked();
  await expect(words(page, 'Seats 4/5')).toBeVisible();
  await expect(tick).not.toBeChecked();
});
