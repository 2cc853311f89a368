/*
 * Checks the ways to earn hearts without paying, the top-up event and the history. Tests open the
 * reward tab, act on a row and compare the balance with the requests the server received. door
 * seeds tasks, moves the server's clock, and drops or holds replies, so that repeated taps and
 * lost answers can be shown to credit once. Unless a test says otherwise, the sums start from 100
 * hearts.
 */
import type { Page } from '@playwright/test';

import { hearts, prepareChat } from '../support/chat-steps';
import {
  balance,
  buy,
  choose,
  DAY,
  expectHearts,
  onHeartsPage,
  pullDown,
  standIn,
  tapTwice,
} from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { OFFLINE, button, openTab, reported, scrollTo, sentTo, words } from '../support/steps';

const USER = '/api/app/user';
const TASKS = `${USER}/getUserTasksDetailApiV2`;

test('a week of check-ins, without a restart', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  await onHeartsPage(tools, 'reward');
  for (let day = 1; day <= 7; day++) {
    // Days one to six give 50 and day seven gives 100: 100 + 6 × 50 = 400, then 500. The second
    // tap must not add anything.
    await tapTwice(page, `${day}/7: +${day === 7 ? 100 : 50}`);
    await expect(button(page, `${day}/7: ✓`)).toBeVisible();
    await expectHearts(tools, day === 7 ? 500 : 100 + 50 * day);
    await door('clock', { advance: DAY });
    // The server's clock is moved one day at a time, but Date.now() is this test process's real
    // time. The browser therefore needs the whole offset, for example three days after the third
    // round.
    await page.clock.setSystemTime(Date.now() + day * DAY);
    // Leaving the tab and returning makes it show the new day without a reload.
    await openTab(page, 'Store');
    await openTab(page, 'Reward');
  }
  // After seven days the week begins again at day one.
  await expect(button(page, '1/7: +50')).toBeVisible();
  const claims = await sentTo(door, `${USER}/checkContinuousLoginApi`);
  // Seven entries for seven days, so a double tap sent no second claim. The last one has its own
  // task type.
  expect(claims.map(({ taskType }) => taskType)).toEqual([
    ...Array(6).fill('daily_login_50'),
    'daily_login_100',
  ]);
});

test('a phone that lay on the rewards overnight shows the new day', async ({ page, door, signedIn }) => {
  await onHeartsPage({ page, door, signedIn }, 'reward');
  // The check-in has to be answered before the clocks move, or it could count for the next day.
  await Promise.all([page.waitForResponse('**/checkUserTaskApiV3'), button(page, '1/7: +50').click()]);
  await door('clock', { advance: DAY });
  await page.clock.setSystemTime(Date.now() + DAY);
  // Stands for the phone waking up. The event is all the page gets: no reload and no change of
  // tab.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(button(page, '2/7: +50')).toBeVisible();
  await expect(words(page, 'Day 2 of 7')).toBeVisible();
});

test('a check-in whose reply was lost shows as done', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  await onHeartsPage(tools, 'reward');
  // The server counts the check-in but its reply is lost, so the page has to find out by other
  // means that it is done.
  await door('next', { path: `${USER}/checkContinuousLoginApi`, drop: 'after' });
  await button(page, '1/7: +50').click();
  await expect(button(page, '1/7: ✓')).toBeVisible();
  await expectHearts(tools, 150);
});

test('a finished task is claimed once; a failed reload keeps the list', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const { id } = await onHeartsPage(tools, 'reward');
  // The task is finished on the server while the page is open; the list shows it after the pull
  // below.
  await door('seed', { kind: 'task', userId: id, id: 'create_role' });
  await pullDown(page, 'every day');
  await expect(button(page, 'Bring somebody to life: Claim')).toBeAttached();
  // Holding the list keeps the row from being refreshed, so the second tap comes while the page
  // still has old data.
  await door('hold', { path: TASKS });
  await tapTwice(page, 'Bring somebody to life: Claim');
  // 100 + 100, credited once, and shown although the list is still held.
  await expectHearts(tools, 200);
  await door('release', { path: TASKS });
  await expect(button(page, 'Bring somebody to life: Done')).toBeAttached();

  // Up to nine requests fail, so that repeated attempts don't rescue the reload.
  await door('next', { path: TASKS, drop: 'before', times: 9 });
  await pullDown(page, 'every day');
  await expect(words(page, 'Failed to fetch tasks')).toBeVisible();
  // The error appears beside the old content and does not replace it.
  await expect(words(page, 'Daily check-in')).toBeVisible();
});

// The patterns end with $, so a longer address or further parameters would fail.
for (const [task, address] of [
  ['Share a moment', /\/community$/],
  ['Bring somebody to life', /\/ugc$/],
  ['Tell us what you think', /\/form$/],
  ['Follow us on X', /\/custom-activity\?id=x$/],
] as const)
  test(`"${task}" leads to where it is done`, async ({ page, door, signedIn }) => {
    await onHeartsPage({ page, door, signedIn }, 'reward');
    await button(page, `${task}: Go`).click();
    await expect(page).toHaveURL(address);
  });

test('from a chat to the rewards and on to the home tab, with its events', async ({
  page,
  door,
  signedIn,
}) => {
  // Two messages give the chat a last line, by which it is found in the history.
  await prepareChat({ door, signedIn }, { messages: ['Hello!', 'Nice to meet you.'] });
  await page.goto('/chat-history');
  await words(page, 'Nice to meet you.').click();
  await hearts(page).click();
  await openTab(page, 'Reward');
  await button(page, 'Invite a friend: Invite').click();
  await choose(page, 'Close');
  await button(page, 'Keep the talk going: Go').click();
  // A port followed by a slash and nothing more is the home address.
  await expect(page).toHaveURL(/:\d+\/$/);
  // Exactly one tab bar: going home must not stack a second home screen on top of the first.
  await expect(page.getByTestId('tab-index')).toHaveCount(1);
  // Events arrive with a delay, so the list is polled. Their order counts and extra fields are
  // ignored; the invitation produces both its own event and a task_click.
  await expect
    .poll(() => reported({ page, door }, 'mymessages_view', 'reward_click', 'reward_invite', 'task_click'))
    .toMatchObject([
      { name: 'mymessages_view', source: 'chat' },
      { name: 'reward_click' },
      { name: 'reward_invite' },
      { name: 'task_click', taskname: 'invite_new' },
      { name: 'task_click', taskname: 'daily_chat' },
    ]);
});

/**
 * Without a code the field is left as it is, so a caller can confirm what an earlier attempt left
 * there. The field disappearing marks the end of the dialog.
 */
async function enterCode(page: Page, title: string, code?: string) {
  const field = page.getByRole('textbox', { name: title });
  if (code) await field.fill(code);
  await button(page, 'Confirm').click();
  await expect(field).toBeHidden();
}

test('a gift code outlasts a network failure and counts once', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const redeem = async (code: string | undefined, answer: string) => {
    await button(page, 'Redeem a gift code: Enter').click();
    await expect(page.getByRole('link', { name: '@Discord' })).toBeVisible();
    await enterCode(page, 'Enter Gift Code', code);
    await expect(words(page, answer)).toBeVisible();
  };
  await onHeartsPage(tools, 'reward');
  // The first attempt never reaches the server, so the code is still unused.
  await door('next', { path: `${USER}/comfirmGiftCodeApi`, drop: 'before' });
  await redeem('WELCOME', OFFLINE);
  // Confirms the text kept from the failed attempt; WELCOME then brings 100 hearts.
  await redeem(undefined, 'The code has been successfully used.');
  // The field no longer holds WELCOME after the success, or the answer would be that the code was
  // already used.
  await redeem(undefined, 'The code is invalid.');
  await redeem('WELCOME', 'The code has already been used.');
  await redeem('SUMMER', 'The code has expired.');
  await expectHearts(tools, 200);
  // This time the code is redeemed and just the answer is lost. The page reports a network
  // failure, yet the balance grows from 200 to 500.
  await door('next', { path: `${USER}/comfirmGiftCodeApi`, drop: 'after' });
  await redeem('FIRSTONE', OFFLINE);
  await expectHearts(tools, 500);
});

test('invitations: the own code is shared, that of a friend entered', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const friend = await door('user', { email: 'ben@example.com' });
  const { email } = await onHeartsPage(tools, 'reward');
  await button(page, 'Invite a friend: Invite').click();
  // Asking door for the same email again returns the account with its own invitation code, which
  // the shared text has to contain.
  await expect(standIn(page)).toContainText((await door('user', { email })).invite_code);
  await choose(page, 'Close');
  // The order matters: the unknown code must not use up the invitation, and the valid one works
  // once before it is refused.
  for (const [code, answer] of [
    ['NOBODY', 'This invitation code is not valid.'],
    [friend.invite_code, 'You received 100 hearts.'],
    [friend.invite_code, 'You have already been invited.'],
  ] as const) {
    await button(page, 'Enter Invitation Code').click();
    await enterCode(page, 'Code', code);
    await expect(words(page, answer)).toBeVisible();
  }
  // One accepted code: 100 + 100 = 200.
  await expectHearts(tools, 200);
});

test('only an advertisement that was watched and credited is a success', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const watch = () => button(page, 'Watch a short video: Watch').click();
  // Queued before the page opens, because the advertisement is already requested then and not at
  // the tap.
  await door('next', { path: '/fake-ads/rewarded', status: 503 });
  const { id } = await onHeartsPage(tools, 'reward');
  await expect.poll(() => sentTo(door, '/api/app/common/sendAdError')).toHaveLength(1);
  // The report's message contains the account's id directly followed by '=={'.
  expect((await sentTo(door, '/api/app/common/sendAdError'))[0]!.msg).toContain(`${id}=={`);
  await watch();
  await expect(words(page, /no advertisement to watch/)).toBeVisible();

  // The earlier failure is spent, so a new attempt finds an advertisement to show.
  await watch();
  await choose(page, 'Watch to the end');
  await expect(words(page, 'You received 20 hearts.')).toBeVisible();
  await watch();
  // Closed early, so no credit may be asked for.
  await choose(page, 'Close');

  // Watched to the end, but the server refuses the credit, so the page must not announce success.
  await door('next', { path: `${USER}/ad-webhook`, code: 403 });
  await watch();
  await choose(page, 'Watch to the end');
  await expect(words(page, 'Failed to check task')).toBeVisible();
  // Two calls for the two advertisements watched to the end; the one closed early made none.
  expect(await sentTo(door, `${USER}/ad-webhook`)).toHaveLength(2);
  await expectHearts(tools, 120);
});

test('bought packs reach a top-up level, which is claimed once', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  await onHeartsPage(tools, 'reward', { newyear_group: 'B' });
  await expect(words(page, 'To next reward 800')).toBeVisible();
  await expect(button(page, 'L1: Claim')).toBeDisabled();
  await openTab(page, 'Store');
  // Undefined takes buy's default pack. The promotion doubles the first one: 100 + 800 = 900, then
  // 900 + 400 = 1300, and the pass adds 600 to make 1900.
  for (const [offer, total] of [
    [undefined, 900],
    [undefined, 1300],
    ['monthly pass: €6.99', 1900],
  ] as const) {
    await buy(page, offer);
    await expect(balance(page)).toHaveText(String(total));
  }
  await openTab(page, 'Reward');
  // Bought packs have moved the event on to its next level. The pass is left out of that progress,
  // as the rules opened at the end say.
  await expect(words(page, 'To next reward 1000')).toBeVisible();

  // The check-in's red dots are still on their way when the level's newer balance arrives.
  await door('hold', { path: TASKS });
  // 1900 + 50 = 1950. The level then adds 80 to make 2030, which the check-in's late answers must
  // not overwrite with the older balance.
  await button(page, '1/7: +50').click();
  await expect(balance(page)).toHaveText('1950');
  await tapTwice(page, 'L1: Claim');
  await expect(balance(page)).toHaveText('2030');
  // The wait is registered before the release, so the late response can't pass unseen. The checks
  // after it then run with that response in.
  await Promise.all([page.waitForResponse('**/checkUserTaskApiV3'), door('release', { path: TASKS })]);
  await expect(button(page, 'L1: Claim')).toBeDisabled();
  await expectHearts(tools, 2030);
  // One request in spite of the repeated tap.
  expect(await sentTo(door, `${USER}/comfirmRebateApi`)).toEqual([{ level: 'L1' }]);

  await button(page, 'Cumulative Top-Up Event Rules').click();
  await expect(words(page, /Monthly pass purchases do not count/)).toBeVisible();
});

test('"Try again" loads the top-up event too', async ({ page, signedIn }) => {
  await signedIn({ newyear_group: 'B' });
  // Each API request fails, including the one for the event, so the page begins with nothing
  // loaded.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto('/messages?type=reward');
  await expect(words(page, OFFLINE).last()).toBeVisible();
  // The network works again before the tap, so the retry can succeed.
  await page.unrouteAll();
  await words(page, OFFLINE).last().click();
  // The event has to arrive through the tap alone, as the page is not reloaded.
  await expect(words(page, 'To next reward 800')).toBeVisible();
});

test('other groups see no top-up event; any tab counts as a visit', async ({ page, door, signedIn }) => {
  await onHeartsPage({ page, door, signedIn }, 'reward');
  // Waits until the event has been asked for. Checked earlier, its absence would prove nothing.
  await expect.poll(() => sentTo(door, `${USER}/getRebateApi`)).toHaveLength(1);
  await expect(words(page, 'Cumulative Top-Up Event')).toBeHidden();
  // Both marks are set although just the reward tab was opened.
  const marks = await page.evaluate(() => [
    localStorage.MESSAGES_SHOW_REDDOT,
    localStorage.REWARD_SHOW_REDDOT,
  ]);
  expect(marks).toEqual(['Y', 'Y']);
});

test('the history comes in pages', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  // 45 entries at 20 a page make three pages: 20, 20 and 5.
  await door('seed', { kind: 'hearts', userId, count: 45 });
  await door('seed', { kind: 'hearts', userId, count: 2, amount: -3, reason: 'Chat' });
  // Shortens each request to type, page and size, for example 'earned 2/20'.
  const asked = async () =>
    (await sentTo(door, `${USER}/getKivoHistory`)).map(
      (body) => `${body.type} ${body.page}/${body.pageSize}`,
    );
  // Exact, because 'Gift 1' would otherwise match 'Gift 10' as well.
  const row = (text: string) => page.getByText(text, { exact: true });

  await page.goto('/cost-history');
  // Gift 1 is at the far end of the list, so reaching it loads the pages in turn.
  await scrollTo(page, row('Gift 1'));
  expect((await asked()).slice(0, 3)).toEqual(['earned 1/20', 'earned 2/20', 'earned 3/20']);
  // The negative distance scrolls back up to the newest gift, where the list can be pulled down.
  await scrollTo(page, row('Gift 45'), -9000);
  // Added after the list has loaded, so it can appear only if the pull fetches the first page
  // again.
  await door('seed', { kind: 'hearts', userId, reason: 'Newest' });
  await pullDown(page, 'Gift 45');
  await expect(row('Newest 1')).toBeVisible();

  await openTab(page, 'Usage');
  await expect(row('-3')).toHaveCount(2);
  // Usage has its own page size of 15.
  expect(await asked()).toContain('usage 1/15');
});
