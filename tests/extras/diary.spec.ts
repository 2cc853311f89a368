/*
 * Drives the diary pages in a browser as a signed-in user, while calls to `door` steer the service
 * behind them: they add messages, run jobs, and fail, drop, hold or release replies. Faults are
 * armed before the press that meets them, since they apply to requests still to come. Each test
 * then compares what the page shows with what reached the service, mainly the requests sent, the
 * hearts left and the events reported. Unless a test sets its own clock or zone, days are counted
 * in UTC from today, so the fixtures and the page must agree on the date.
 */
import type { Page } from '@playwright/test';

import { hearts, inChat, rows, send } from '../support/chat-steps';
import { daysAgo, diaryApi, inDiary, lastMonth, openCalendar, withDiary } from '../support/diary-steps';
import { buy, heartsHeld } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, OFFLINE, reported, seen, sentTo, words } from '../support/steps';

const UNLOCK = diaryApi('unlock_diary');
const NO_DIARY = /didn’t write a diary/;
/**
 * The date is part of the quote, so finding it proves which day is open and not merely that some
 * entry is.
 */
const quoteOf = (date: string) => `“I thought of you before ${date}.”`;

// The test door counts its days there.
test.use({ timezoneId: 'UTC' });

/**
 * Leaves the diary open at a day of the previous month. It goes back one month only, so the date
 * must come from `lastMonth`. The wait matters because the pager of the diary page also has a
 * "Previous" button, and an early press could land there.
 */
async function pickLastMonth(page: Page, date: string) {
  await openCalendar(page);
  await button(page, 'Types of Diary').waitFor();
  await button(page, 'Previous').click();
  await button(page, date).click();
}

test('six messages bring a free entry the next morning, and reading it clears the dots', async ({
  page,
  signedIn,
  door,
}) => {
  const { convId, userId, roleId } = await inChat({ page, signedIn, door }, { messages: 11 });
  await send(page, 'I will bring the lanterns and the good biscuits.');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Chats' }).click();
  await expect(seen(page, 'conversation')).toHaveCount(1);

  // A date without a time is parsed as midnight UTC. Adding 10 * 3600_000 = 36,000,000 ms gives
  // 10:00 tomorrow, in the zone that this file sets for the page.
  const tomorrowAtTen = Date.parse(daysAgo(-1)) + 10 * 3600_000;
  await page.clock.setSystemTime(tomorrowAtTen);
  // Nothing on the screen tells when the socket is connected.
  await expect(async () => {
    // Every attempt sends a new toast, because one sent before the connection stands would not be
    // seen. The short limit of 500 ms lets `toPass` come round quickly.
    await door('socket', { userId, event: 'updateDiary', data: { toast_string: 'connected' } });
    await expect(words(page, 'connected')).toBeVisible({ timeout: 500 });
  }).toPass();
  const tabDot = page.getByTestId('tab-chat-history').getByTestId('red-dot');
  // Checked before the job runs, so that the dot seen afterwards can only have come from the diary
  // job.
  await expect(tabDot).toHaveCount(0);
  await door('jobs', { kind: 'diary' });
  await expect(tabDot.first()).toBeVisible();
  await words(page, 'I wrote about you in my diary today.').click();

  const quote = words(page, '“I will bring the lanterns and the good biscuits.”');
  await expect(quote).toHaveCSS('color', 'rgb(240, 132, 157)');
  // `innerText` follows the layout, so a blank line in it shows that the paragraphs around the
  // quote are really drawn apart.
  expect(await quote.locator('..').innerText()).toContain('\n\n');
  await expect(tabDot).toHaveCount(0);

  // A later conversation with the same character must not be the one that opens.
  await door('chat', { userId, roleId, messages: 1 });
  await button(page, 'Start to Chat').click();
  // The newer chat has the same `roleId`, so only `convId` tells the two apart. The doubled
  // backslash reaches the expression as one and makes the question mark literal.
  await expect(page).toHaveURL(new RegExp(`chat/${roleId}\\?convId=${convId}`));
  await expect(rows(page).last()).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByTestId('tab-chat-history')).toHaveCount(1);
});

test('an unread day marks the chat until it is read', async ({ page, signedIn, door }) => {
  await keep(page, { DIARY_NEW_VERSION_KEY: 'Y' });
  const { address } = await withDiary({ page, signedIn, door }, [{ types: ['normal'], isUnread: true }]);
  await page.goto(address);
  await expect(seen(page, 'red-dot').first()).toBeVisible();
  await button(page, 'More to do').click();
  await expect(button(page, 'Diary').getByTestId('red-dot')).toBeVisible();
  await button(page, 'Diary').click();
  await expect(words(page, quoteOf(daysAgo(0)))).toBeVisible();

  // Reading the entry clears the dot of its day, but the Calendar button keeps its own until the
  // calendar has been opened. That is why the count of zero for the whole page comes only after
  // going there and back.
  await expect(button(page, 'Calendar').getByTestId('red-dot')).toBeVisible();
  await openCalendar(page);
  await expect(seen(page, 'day-normal')).toHaveAccessibleName(daysAgo(0));
  await expect(seen(page, 'day-normal').getByTestId('red-dot')).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(seen(page, 'red-dot')).toHaveCount(0);

  await button(page, 'Start to Chat').click();
  await expect(hearts(page)).toBeVisible();
  // The Diary button may be folded away behind "More to do". It has to be on the screen first, as
  // a missing button would also have no dot. `isHidden` does not wait, hence the check for the
  // hearts above.
  if (await button(page, 'Diary').isHidden()) await button(page, 'More to do').click();
  await expect(button(page, 'Diary').getByTestId('red-dot')).toHaveCount(0);
  // The order and the number of events count here, while `{}` accepts the last one whatever its
  // fields are.
  expect(
    await reported({ page, door }, 'diary_click', 'diary_calendar_click', 'diary_starttochat_click'),
  ).toMatchObject([{ source: '+' }, { source: 'select' }, {}]);
});

// The two prices leave 100 - 20 = 80 and 100 - 16 = 84 hearts.
for (const [group, price] of [
  ['', 20],
  ['B', 16],
] as const)
  test(`three quick presses unlock a day once, for ${price} hearts`, async ({ page, signedIn, door }) => {
    const date = lastMonth(10);
    await inDiary({ page, signedIn, door }, [{ date }], { user: { newyear_group: group } });
    await pickLastMonth(page, date);
    // For group B the price and its discount run together in the text: 20 less 20% is 16, shown as
    // "16-20%".
    await expect(seen(page, 'price')).toHaveText(group ? '16-20%' : '20');
    await button(page, 'Unlock').click({ clickCount: 3 });

    await expect(words(page, quoteOf(date))).toBeVisible();
    await expect(words(page, 'Diary unlocked.').last()).toBeVisible();
    expect(await sentTo(door, UNLOCK)).toHaveLength(1);
    expect(await heartsHeld(door)).toBe(100 - price);
  });

test('closing the question drops the press; a lost reply leaves the day open, paid once', async ({
  page,
  signedIn,
  door,
}) => {
  const date = lastMonth(10);
  await inDiary({ page, signedIn, door }, [{ date }]);
  await pickLastMonth(page, date);
  // Both clicks happen inside one call in the page, so no timer or reply can run between them. Two
  // separate Playwright clicks would leave a gap in which the unlock could already be sent.
  await button(page.getByRole('dialog'), 'Unlock').evaluate((unlock: HTMLElement) => {
    unlock.click();
    unlock.closest('[role=dialog]')!.querySelector<HTMLElement>('[aria-label=Close]')!.click();
  });
  // That nothing is sent cannot be waited for, so a delayed request gets a fixed time to show
  // itself.
  await page.waitForTimeout(900);
  expect(await sentTo(door, UNLOCK)).toEqual([]);

  // The service carries out the unlock and only its reply is lost. The page reports a failure, yet
  // the day can then be opened, and 100 - 20 = 80 hearts show a single payment.
  await door('next', { path: UNLOCK, drop: 'after' });
  await button(page, date).click();
  await button(page, 'Unlock').click();
  await expect(words(page, 'Diary unlock failed. Please try again.').last()).toBeVisible();
  await seen(page, 'day-normal').click();
  await expect(words(page, quoteOf(date))).toBeVisible();
  expect(await heartsHeld(door)).toBe(80);
});

test('too poor: the question waits while hearts are bought', async ({ page, signedIn, door }) => {
  const date = lastMonth(10);
  // Five hearts are fewer than the 20 that the day costs, so the press on "Unlock" leads to the
  // offer of more.
  await inDiary({ page, signedIn, door }, [{ date }], { user: { messages: 5 } });
  await pickLastMonth(page, date);
  await button(page, 'Unlock').click();
  await button(page, 'Get More Hearts').click();
  await expect(page).toHaveURL(/messages/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await buy(page);
  await expect.poll(() => heartsHeld(door)).toBeGreaterThan(5);

  // The day is not picked again: the question must still be there after the purchase, ready for
  // its second press.
  await button(page, 'Back').click();
  await button(page, 'Unlock').click();
  await expect(words(page, quoteOf(date))).toBeVisible();
});

// In Los Angeles this moment is already 07:30 on February 1 in UTC, so a date taken from UTC would
// be a day late. In Tokyo it is 14:30 UTC on the same day, but local midnight falls on January 30
// in UTC, which catches the opposite slip.
for (const [timezoneId, now] of [
  ['America/Los_Angeles', '2026-01-31T23:30-08:00'],
  ['Asia/Tokyo', '2026-01-31T23:30+09:00'],
])
  test.describe(timezoneId!, () => {
    test.use({ timezoneId });
    test('late in the evening it is still the same day', async ({ page, signedIn, door }) => {
      await page.clock.setSystemTime(now!);
      await inDiary({ page, signedIn, door }, [{ date: '2026-01-31', types: ['normal'] }]);
      await expect(words(page, 'Saturday, January 31, 2026')).toBeVisible();
    });
  });

test('a day of another month opens, and no month shows the days of another', async ({
  page,
  signedIn,
  door,
}) => {
  await page.clock.setSystemTime('2026-02-10T12:00Z');
  const days = ['2026-01-31', '2026-02-03'].map((date) => ({ date, types: ['normal'] }));
  const { diary } = await withDiary({ page, signedIn, door }, days);
  await page.goto(`${diary}&year=2026&month=1&day=31`);
  await expect(words(page, quoteOf('2026-01-31'))).toBeVisible();
  await openCalendar(page);
  // The calendar opens at the current month although a day of January was being read. The
  // assertion needs exactly one match, so a January day shown here as well would fail it.
  await expect(seen(page, 'day-normal')).toHaveAccessibleName('2026-02-03');

  await door('next', { path: diaryApi('get_diary_list'), code: 500 });
  await button(page, 'Next').click();
  await expect(words(page, 'Please try again later.')).toBeVisible();
  // March has 31 days, and after the failed load none of them may carry an entry left over from
  // February.
  await expect(seen(page, 'day-none')).toHaveCount(31);

  // Going from March to January passes February while the lists are held. Once they are released,
  // only the January day may show, whichever list was asked for first.
  await door('hold', { path: diaryApi('get_diary_list') });
  await button(page, 'Previous').click();
  await button(page, 'Previous').click();
  await door('release', { path: diaryApi('get_diary_list') });
  await expect(heading(page, 'January')).toBeVisible();
  await expect(seen(page, 'day-normal')).toHaveAccessibleName('2026-01-31');
});

test('a failed day is never shown as an empty one, or as the day before', async ({
  page,
  signedIn,
  door,
}) => {
  const date = lastMonth(10);
  await inDiary({ page, signedIn, door }, [{ date, types: ['normal'] }]);
  // Today has no entry, so this text is on the screen before the failure. Its absence below proves
  // that it was not carried over to the day that failed.
  await expect(words(page, NO_DIARY)).toBeVisible();
  await door('next', { path: diaryApi('get_diary_detail'), drop: 'before' });
  await pickLastMonth(page, date);
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(words(page, NO_DIARY)).toBeHidden();
  await words(page, 'Click to try again').click();
  await expect(words(page, quoteOf(date))).toBeVisible();
  // The one event belongs to today, which really is empty. The day that failed to load must not be
  // reported as empty too.
  expect(await reported({ page, door }, 'undiary_page')).toHaveLength(1);
});

test('a new level leaves a special entry', async ({ page, signedIn, door }) => {
  // With a score of 99, the single message sent next is enough to reach the new level.
  const { convId } = await inChat({ page, signedIn, door }, { total_score: 99, enable_affinity: true });
  await send(page, 'The lake was very still this evening.');
  await words(page, 'Check').click();
  await expect(words(page, /crush diary——The Unspoken HeartBeat/)).toBeVisible();
  await expect(words(page, '“The lake was very still this evening.”').last()).toBeVisible();
  await openCalendar(page);
  await seen(page, 'day-special').click();

  // The chat that lay below closes while the same one opens anew.
  await button(page, 'Start to Chat').click();
  await expect(page).toHaveURL(new RegExp(`convId=${convId}`));
  await expect(rows(page)).toHaveCount(3);
});

test('the notice of a special entry goes when the diary is opened another way', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { total_score: 99, enable_affinity: true });
  await send(page, 'The lake was very still this evening.');
  // The notice must have been there first, otherwise the final check would also pass if it had
  // never come.
  await expect(words(page, 'Check')).toBeVisible();
  await button(page, 'More to do').click();
  await button(page, 'Diary').click();
  await expect(button(page, 'Calendar')).toBeVisible();
  await expect(words(page, 'Check')).toBeHidden();
});

test('the pager leafs through a day, and the next day starts at its first entry', async ({
  page,
  signedIn,
  door,
}) => {
  const date = lastMonth(10);
  // The entry without a date belongs to today. Today is left at its third entry while the other
  // day has only two, so a position kept by the pager would point past the end.
  const days = [{ types: ['partner', 'lover', 'normal'] }, { date, types: ['crush', 'normal'] }];
  await inDiary({ page, signedIn, door }, days);
  await expect(words(page, "Mia's partner diary")).toBeVisible();
  await expect(button(page, 'Previous')).toBeDisabled();
  await button(page, 'Next').click();
  await expect(words(page, "Mia's lover diary")).toBeVisible();
  await button(page, '3').click();
  await expect(button(page, 'Next')).toBeDisabled();
  await expect(words(page, /diary——/)).toBeHidden();

  await pickLastMonth(page, date);
  await expect(words(page, "Mia's crush diary")).toBeVisible();
});
