/*
 * Opens a character's phone from the chat and checks what it shows, what it costs and how it
 * behaves when replies fail, are lost or come late. A press first asks `CHECK` and then has
 * `GENERATE` make the phone, while past phones are read from `HISTORY`. The first two phones are
 * free, and later ones cost 60 hearts, or 48 in group B. The hearts on the page, those in the
 * account and the count kept in the page's storage are compared, so that a phone is paid for once
 * even if it was never seen.
 */
import type { Page } from '@playwright/test';

import { hearts, inChat, messageList, prepareChat } from '../support/chat-steps';
import { pullDown, tapTwice } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { checkPhone, openPhoneHistory } from '../support/phone-steps';
import {
  button,
  heading,
  OFFLINE,
  reported,
  scrollUntil,
  seen,
  sentTo,
  tab,
  words,
  type Tools,
} from '../support/steps';

const GENERATE = '/api/go/phone/generateAndGetPhoneContentApi';
const CHECK = '/api/go/phone/checkPhoneKivoApi';
const HISTORY = '/api/go/phone/getPhoneHistoryApi';

const phoneRows = (page: Page) => seen(page, 'phone-row');
const clock = (page: Page) => seen(page, 'phone-clock');
const earlier = (page: Page) => seen(page, 'earlier-phone');
/**
 * Gives the stored text as it is, or null as long as no phone has been counted.
 */
const mark = (page: Page) => page.evaluate(() => localStorage.getItem('PHONE_COST_TYPE'));

/** The icons take a press that follows the last one sooner than this for half of a double tap. */
async function leaveApp(page: Page) {
  await seen(page, 'phone-back').click();
  await page.waitForTimeout(400);
}

// The third phone costs 60 hearts or, 20% less, 48, so 40 or 52 of 100 remain.
for (const [newyear_group, left] of [
  ['', 40],
  ['B', 52],
] as const)
  test(`two phones are free, the third leaves ${left} of 100 hearts though its reply is lost`, async ({
    page,
    door,
    signedIn,
  }) => {
    const { email } = await inChat({ page, door, signedIn }, { user: { newyear_group } });
    // Each row is one check, with the stored count and the hearts expected after it. The count
    // stops at 2 when the free phones are used up, so the paid one does not raise it.
    for (const [num, total] of [
      [1, 100],
      [2, 100],
      [2, left],
    ]) {
      // Only the paid phone loses its reply. It must still appear, and the hearts must go down by
      // one price, not two.
      if (total === left) await door('next', { path: GENERATE, drop: 'after' });
      await checkPhone(page);
      await expect(clock(page)).toHaveText(/^\d\d:\d\d$/);
      await tapTwice(page, 'Close');
      await expect(hearts(page)).toHaveText(String(total));
      expect(await mark(page)).toBe(JSON.stringify({ num }));
    }
    expect((await door('user', { email })).messages).toBe(left);
  });

test('the apps tell one day, and the close mark leads to the chat, also when pressed twice', async ({
  page,
  door,
  signedIn,
}) => {
  await inChat({ page, door, signedIn });
  await checkPhone(page);
  const texts: Record<string, string[]> = {};
  for (const app of ['Maps', 'Notes', 'Wallet', 'Browser']) {
    await button(page, app).click();
    // `allInnerTexts` takes whatever is there without waiting, so the rows have to be complete
    // first.
    await expect(phoneRows(page)).toHaveCount(4);
    texts[app] = await phoneRows(page).allInnerTexts();
    await leaveApp(page);
  }
  // The last line of each trip must turn up in the payment at the same position, so Maps and
  // Wallet have to list the day in the same order.
  for (const [index, trip] of texts.Maps!.entries())
    expect(texts.Wallet![index]).toContain(trip.split('\n').at(-1));

  await tapTwice(page, 'Message');
  await phoneRows(page).first().click();
  await expect(phoneRows(page)).toHaveText([/./, /Annie/, /./]);
  // Closing from inside a conversation leads straight to the chat, and the second tap must not
  // leave the chat as well.
  await tapTwice(page, 'Close');
  await expect(messageList(page)).toBeVisible();
  // One event for each of the two names: the double tap on "Message" counts as a single opening.
  expect(await reported({ page, door }, 'phone_message_click', 'phone_messagedetail_click')).toHaveLength(2);
});

test('a failed generation costs nothing, and a late failure closes nothing', async ({
  page,
  door,
  signedIn,
}) => {
  const { userId, email } = await inChat({ page, door, signedIn });
  // Two phones elsewhere use up the free ones, so the next would cost hearts. They have no
  // `convId` and do not appear in this chat's history, which is still empty below.
  await door('seed', { kind: 'phones', userId, count: 2 });
  await door('next', { path: GENERATE, code: 10002, times: 2 });
  await checkPhone(page);
  await expect(words(page, 'Generation failed!')).toBeVisible();
  await expect(messageList(page)).toBeVisible();

  await door('hold', { path: GENERATE });
  await checkPhone(page);
  // The second request must be on its way before the user leaves, so that its failure arrives on
  // another page.
  await expect.poll(() => sentTo(door, GENERATE)).toHaveLength(2);
  await page.goBack();
  await Promise.all([page.waitForResponse(`**${GENERATE}`), door('release', { path: GENERATE })]);
  await openPhoneHistory(page);
  await expect(words(page, 'no phone history yet')).toBeVisible();
  // Neither failure may be counted or charged, so there is no stored count and all 100 hearts are
  // left.
  expect([await mark(page), (await door('user', { email })).messages]).toEqual([null, 100]);
});

// Each entry is one way to pay for a phone without seeing it. The key ends the test's title, and
// the function leaves the page at the point where the phone was missed.
for (const [how, miss] of Object.entries({
  async 'its reply was lost'({ page, door }: Tools) {
    // A single lost reply is made good, as the test of the third phone shows. Losing two in a row
    // leaves the phone paid and unseen.
    await door('next', { path: GENERATE, drop: 'after', times: 2 });
    await checkPhone(page);
    await expect(words(page, 'Generation failed!')).toBeVisible();
  },
  async 'the app was closed'({ page, door }: Tools) {
    await door('hold', { path: GENERATE });
    await checkPhone(page);
    await expect.poll(() => sentTo(door, GENERATE)).toHaveLength(1);
    // Reloading throws away the page that was waiting, so the reply released afterwards has nobody
    // to receive it.
    await page.reload();
    await door('release', { path: GENERATE });
  },
  async 'the user had left'({ page, door }: Tools) {
    await door('next', { path: GENERATE, delay: 2000 });
    // Listening begins before the press, and the wait at the end makes sure that the reply came
    // after the user had left.
    const reply = page.waitForResponse(`**${GENERATE}`);
    await checkPhone(page);
    await expect.poll(() => sentTo(door, GENERATE)).toHaveLength(1);
    await page.goBack();
    await reply;
  },
}))
  test(`a phone that was paid for and never shown comes at the next check for nothing: ${how}`, async ({
    page,
    door,
    signedIn,
  }) => {
    const tools = { page, door, signedIn };
    const other = await prepareChat(tools);
    // The missed phone takes 200 hearts to 140 and the one in the other chat takes them to 80. The
    // check back in the first chat must leave 80, as that phone is already paid.
    const { userId, address } = await inChat(tools, { user: { messages: 200 } });
    await door('seed', { kind: 'phones', userId, count: 2 });
    await miss(tools);
    // Somebody else's phone in between is one more.
    for (const chat of [other.address, address]) {
      await page.goto(chat);
      await checkPhone(page);
      await expect(clock(page)).toHaveText(/^\d\d:\d\d$/);
      await button(page, 'Close').click();
      await expect(hearts(page)).toHaveText('80');
    }
    await openPhoneHistory(page);
    // One entry means that the phone shown was the missed one, not a second one made in its place.
    await expect(earlier(page)).toHaveCount(1);
  });

test('closing the question drops a press whose check is slow', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn });
  await door('hold', { path: CHECK });
  await checkPhone(page);
  await button(page.getByRole('dialog'), 'Close').click();
  // The reply to the check arrives after the question is closed. The second that follows gives a
  // wrongly continued press time to send `GENERATE`.
  await Promise.all([page.waitForResponse(`**${CHECK}`), door('release', { path: CHECK })]);
  await page.waitForTimeout(1000);
  await expect(messageList(page)).toBeVisible();
  expect(await sentTo(door, GENERATE)).toEqual([]);
});

test('a phone that arrives after leaving is counted, but does not replace the open one', async ({
  page,
  door,
  signedIn,
}) => {
  const { userId, convId } = await inChat({ page, door, signedIn });
  // The odd balance marks this phone, so it can be told from the new one that arrives while it is
  // open.
  await door('seed', { kind: 'phones', userId, convId, record: { wallet: { balance: '$1.23' } } });
  await door('next', { path: GENERATE, delay: 6000 });
  await checkPhone(page);
  await expect.poll(() => sentTo(door, GENERATE)).toHaveLength(1);
  await page.goBack();
  await openPhoneHistory(page);
  await earlier(page).last().click();
  await button(page, 'Wallet').click();
  // The stored count changes when the delayed phone arrives, which makes it the signal to look at
  // the balance. The limit of 15 seconds leaves room for the delay of 6.
  await expect.poll(() => mark(page), { timeout: 15_000 }).toBe(JSON.stringify({ num: 1 }));
  await expect(seen(page, 'phone-balance')).toHaveText('$1.23');
});

test('the history comes in pages, keeps its rows after a failure and reopens for nothing', async ({
  page,
  door,
  signedIn,
}) => {
  const { userId, convId, email } = await inChat({ page, door, signedIn });
  await door('seed', { kind: 'phones', userId, convId, count: 25 });
  await door('next', { path: HISTORY, drop: 'before' });
  await openPhoneHistory(page);
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(words(page, 'no phone history yet')).toBeHidden();
  // The message itself is the button for another try.
  await words(page, OFFLINE).click();

  await earlier(page).first().click();
  await button(page, 'Notes').click();
  await button(page, 'Close').click();
  // A phone opened from the history closes back to the history, and reading it changes neither the
  // count nor the hearts.
  await expect(heading(page, 'Phone History')).toBeVisible();
  expect([await mark(page), (await door('user', { email })).messages]).toEqual([null, 100]);

  const pages = async () => (await sentTo(door, HISTORY)).map((body) => body.page);
  // Page 1 appears twice because its first request was lost. Coming back from a phone must not ask
  // for it a third time.
  await scrollUntil(page, async () => expect(await pages()).toEqual([1, 1, 2, 3]));
  await page.mouse.wheel(0, 5000);
  // The refresh works by pulling down at the top, so the heading has to be back in view first.
  await scrollUntil(
    page,
    () => expect(heading(page, 'Phone History')).toBeInViewport({ timeout: 100 }),
    -3000,
  );
  await door('next', { path: HISTORY, code: 500 });
  await pullDown(page, 'Phone History');
  await expect(words(page, 'Please try again later.')).toBeVisible();
  await expect(earlier(page).first()).toBeVisible();
  // The only new request is the refresh of page 1: scrolling past the end asked for no fourth
  // page, and the failure removed no rows.
  expect(await pages()).toEqual([1, 1, 2, 3, 1]);
});

test('an odd record is readable in the dark theme, runs nothing, and closes after a reload', async ({
  page,
  door,
  signedIn,
}) => {
  await keep(page, { app_theme: 'dark' });
  const { userId, convId } = await inChat({ page, door, signedIn });
  // The first tag is complete and may be drawn as bold. The second is never closed and carries a
  // script, so it has to remain plain text.
  const content = '<strong>Bold</strong> <img src=x onerror=alert(1)';
  // The second contact has no conversations at all, and the wallet is null, so the apps must cope
  // with missing parts.
  const contacts = [{ contact: 'Mika', conversations: [{ content }] }, { contact: 'Nobody' }];
  await door('seed', {
    kind: 'phones',
    userId,
    convId,
    record: { wallet: null, message: { record: contacts } },
  });
  await openPhoneHistory(page);
  await earlier(page).click();
  await button(page, 'Wallet').click();
  await expect(seen(page, 'phone-balance')).toBeEmpty();
  // The phone keeps its dark lettering although the app is in the dark theme, where lettering
  // turned light could be lost on the phone's screen.
  await expect(words(page, 'Available balance')).toHaveCSS('color', 'rgb(44, 33, 38)');
  await leaveApp(page);

  await button(page, 'Message').click();
  // The list of contacts shows the message with its tags as typed; only the open conversation
  // turns the complete one into bold.
  await expect(phoneRows(page)).toHaveText([`Mika${content}`, 'Nobody']);
  await phoneRows(page).first().click();
  await expect(phoneRows(page)).toHaveText(['Bold <img src=x onerror=alert(1)']);
  await expect(phoneRows(page).getByText('Bold', { exact: true })).toHaveCSS('color', 'rgb(4, 100, 189)');
  await page.reload();
  await button(page, 'Close').click();
  // After a reload the close mark leads to the Home tab instead of back to the history.
  await expect(tab(page, 'Home')).toBeVisible();
});
