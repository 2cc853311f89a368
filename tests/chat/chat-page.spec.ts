/*
 * Checks how a chat scrolls, loads older messages, keeps conversations apart and is entered or
 * left. Most of it rests on timing: `door` holds back an answer while the page is scrolled,
 * measured or left, and releases it when the effect is to be seen. Row counts follow from pages of
 * 20 messages, plus two rows for a message that got its reply. `turn` and `topOf` find a numbered
 * message and its height on the screen, so that a jump of the list shows up as a difference.
 */
import type { Page } from '@playwright/test';

import {
  ASK,
  CONTEXT,
  field,
  fromActionBar,
  hearts,
  inChat,
  messageList,
  prepareChat,
  rows,
  scrollToTop,
  send,
  submit,
  typingDots,
} from '../support/chat-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, sentTo, words } from '../support/steps';

/**
 * The closing `$` matters because the dot matches any character: without it, turn 4 would also
 * find the beginning of "turn 45.".
 */
const turn = (page: Page, number: number) =>
  words(page, new RegExp(`^This is what I say at turn ${number}.$`));
/**
 * The height is measured from the top of the viewport, so it changes when the list moves. A
 * message that is not rendered has no box, and reading `y` then throws.
 */
const topOf = async (page: Page, number: number) => (await turn(page, number).boundingBox())!.y;

test('a long history opens at its end and grows on top without moving', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages: 45 });
  await expect(rows(page)).toHaveCount(20);
  await expect(rows(page).last()).toBeInViewport({ ratio: 0.99 });

  // `oldest` is the topmost message before the load, `count` the rows after it. Numbers start at
  // 0, so of 45 messages the first page shows 25 to 44 and the second begins at 5; the last load
  // adds the remaining five.
  for (const [oldest, count] of [
    [25, 40],
    [5, 45],
  ] as const) {
    await expect(words(page, 'Backstory')).toBeHidden();
    // Held back so that the old position can be measured after the scroll but before the older
    // messages arrive.
    await door('hold', { path: CONTEXT });
    // The wait has to begin together with the scroll; begun afterwards, it could miss a request
    // that had already left.
    await Promise.all([page.waitForRequest(`**${CONTEXT}`), scrollToTop(page)]);
    // The element handle stays bound to this one node, whereas a locator would search again and
    // also accept a bubble that was rendered anew.
    const [place, bubble] = [await topOf(page, oldest), (await turn(page, oldest).elementHandle())!];
    await door('release', { path: CONTEXT });
    await expect(rows(page)).toHaveCount(count);
    expect(Math.abs((await topOf(page, oldest)) - place)).toBeLessThan(2);
    // The very same bubble: a clip in it would play on.
    expect(await bubble.evaluate((node) => node.isConnected)).toBe(true);
  }
  await scrollToTop(page);
  await expect(words(page, 'Backstory')).toBeInViewport();
});

test('the very first frame of a chat stands at its end', async ({ page, signedIn, door }) => {
  // Runs before the page's own scripts and looks once per frame until a message exists. The stored
  // number is the distance from the end: a list 3000 high in a window of 700, scrolled to 2300,
  // gives 0. After the first find it stops looking, so a later correction of the scroll position
  // cannot hide a wrong first frame. The function has a name because it passes itself to
  // `requestAnimationFrame`.
  await page.addInitScript(function look() {
    const list = document.querySelector('[data-testid=message]')?.closest('[data-testid=messages]');
    if (list) document.body.dataset.below ??= String(list.scrollHeight - list.clientHeight - list.scrollTop);
    else requestAnimationFrame(look);
  });
  await inChat({ page, signedIn, door }, { messages: 45 });
  await expect(page.locator('body')).toHaveAttribute('data-below', '0');
});

// Forty messages are exactly two pages. The second comes back full, so it cannot tell that nothing
// lies before it.
test('two full pages are known to be all only after an empty third', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages: 40 });
  await scrollToTop(page);
  await expect(rows(page)).toHaveCount(40);
  await expect(words(page, 'Backstory')).toBeHidden();
  // One scroll may come too early to ask for the third page, so the scroll is repeated, with 300
  // ms for the text to appear each time.
  await expect(async () => {
    await messageList(page).evaluate((list) => list.scrollBy(0, -1000));
    await expect(words(page, 'Backstory')).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0] });
  await expect(rows(page)).toHaveCount(40);
});

test('a reply neither moves nor forgets the older page that is being read', async ({
  page,
  signedIn,
  door,
}) => {
  // The page's timers can be driven from here only if the clock is in place before the chat is
  // opened.
  await page.clock.install();
  await inChat({ page, signedIn, door }, { messages: 45 });
  await door('hold', { path: ASK });
  await submit(page, 'Take your time');
  await expect(typingDots(page)).toBeInViewport();
  // Lets timers started by sending run out first, so that none of them moves the list after the
  // scroll.
  await page.clock.runFor(1000);
  await scrollToTop(page);
  // 20 rows at the start, the message just sent and 20 older ones; the typing dots are no row. The
  // reply makes it 42.
  await expect(rows(page)).toHaveCount(41);
  const place = await topOf(page, 25);

  await door('release', { path: ASK });
  await expect(rows(page)).toHaveCount(42);
  await page.clock.runFor(1000);
  expect(await topOf(page, 25)).toBe(place);
});

test('a short reply comes into view whole, a long one with its beginning', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: 15 });
  await send(page, 'Tell me a story');
  await expect(rows(page).last()).toBeInViewport({ ratio: 0.99 });

  const lines = Array.from({ length: 60 }, (_, line) => `*Line ${line}*`).join('\n');
  const chat_history = [
    ['user', 'A long one, please'],
    ['char', lines],
  ].map(([role, content]) => ({ msg_id: `stored-${role}`, role, content, content_list: [{ content }] }));
  // Sets what the reply will be, while the hold below sets when it comes. Both must be in place
  // before the message is submitted.
  await door('next', { path: ASK, code: 0, data: { chat_history, kivo_num: 98 } });
  await door('hold', { path: ASK });
  await submit(page, 'A long one, please');
  await expect(typingDots(page)).toBeInViewport();
  await door('release', { path: ASK });
  await expect(words(page, /^Line 18$/)).toBeInViewport();
  await expect(words(page, 'A long one, please')).toBeInViewport();
  await expect(words(page, /^Line 59$/)).not.toBeInViewport();
});

test('a screen with room for more than one page fills by itself', async ({ page, signedIn, door }) => {
  // Twenty such short messages do not fill this height. The list cannot be scrolled then, so the
  // last five must be loaded without a scroll.
  await page.setViewportSize({ width: 800, height: 2000 });
  await inChat({ page, signedIn, door }, { messages: Array.from({ length: 25 }, () => 'Hm') });
  await expect(rows(page)).toHaveCount(25);
});

/** From a chat over its character's page to the chat of a similar character. */
async function stackAnotherChat(page: Page) {
  await button(page, 'Isolde Vane').first().click();
  await page.getByTestId('similar').getByRole('button').first().click();
  await button(page, 'Start to Chat').click();
  await expect(rows(page)).toHaveCount(1);
}

async function backToFirstChat(page: Page) {
  await button(page, 'Back').click();
  // The character's page lies between the two chats. Waiting for it keeps the second tap from
  // landing on the chat that is just being left.
  await expect(button(page, 'Start to Chat')).toBeVisible();
  await button(page, 'Back').click();
}

test('of two stacked chats each keeps its own conversation, late replies too', async ({
  page,
  signedIn,
  door,
}) => {
  const { convId } = await inChat({ page, signedIn, door }, { messages: 3 });
  await door('hold', { path: ASK });
  await submit(page, 'Only for Isolde');
  await stackAnotherChat(page);
  // Makes sure that the first chat's reply has arrived while the other chat is on top; the count
  // of 3 below would reveal it in the wrong list.
  await Promise.all([page.waitForResponse(`**${ASK}`), door('release', { path: ASK })]);
  await send(page, 'Only for the other one');
  await expect(rows(page)).toHaveCount(3);
  await expect(words(page, 'Only for Isolde')).toHaveCount(0);

  await backToFirstChat(page);
  await expect(rows(page)).toHaveCount(5);
  await expect(button(page, 'Isolde Vane').first()).toBeVisible();
  await send(page, 'Back again');
  await expect(hearts(page)).toHaveText('97');
  // In order of sending: the first chat, the other one, the first again. The middle request must
  // carry a different conversation id.
  expect((await sentTo(door, ASK)).map((sent) => sent.convId === convId)).toEqual([true, false, true]);
});

test('a message that fails after its chat was left waits there as a draft', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: 3 });
  await door('next', { path: ASK, code: 500 });
  // Together with the refusal above, this lets the message fail only after its chat has been
  // covered by another.
  await door('hold', { path: ASK });
  await submit(page, 'Do not lose this');
  await stackAnotherChat(page);
  await Promise.all([page.waitForResponse(`**${ASK}`), door('release', { path: ASK })]);
  await expect(field(page)).toHaveValue('');
  await backToFirstChat(page);
  await expect(field(page)).toHaveValue('Do not lose this');
});

test('a shared link opens the chat, and its back arrow leads into the app', async ({
  page,
  signedIn,
  door,
}) => {
  const { roleId } = await inChat({ page, signedIn, door }, { messages: 3 });
  await page.goto(`/chat/${roleId}?isShare=true`);
  // The link names the character but no conversation, and yet the three stored messages appear.
  await expect(rows(page)).toHaveCount(3);
  await button(page, 'Back').click();
  await expect(page.getByRole('tab').first()).toBeVisible();
});

// Leaves out the `signedIn` fixture, so the page opens without a user.
test('a shared link asks a stranger to sign in', async ({ page, door }) => {
  await page.goto(`/chat/${(await door('sample')).roleId}?isShare=true`);
  await expect(page).toHaveURL(/login/);
});

test('a banned character takes no message, but the bar still leads on', async ({ page, signedIn, door }) => {
  const { userId } = await prepareChat({ signedIn, door });
  // The name has 21 characters. The header keeps the first 20 and adds three dots, which drops the
  // final "s".
  const fields = { role_status: 'banned', role_name: 'Twenty-one characters' };
  const [role] = await door<{ id: string }[]>('seed', { kind: 'characters', userId, ...fields });
  await page.goto(`/chat/${role!.id}`);
  await expect(words(page, 'Twenty-one character...').first()).toBeVisible();
  await expect(words(page, 'View the community guidelines')).toBeVisible();
  await button(page, 'This character has been banned.').click();
  await expect(words(page, /^This character has been banned.$/)).toBeVisible();
  await fromActionBar(page, 'Favorites');
  await expect(page).toHaveURL(/favorites\?.*convId=/);
});

test('of quick taps in the bar the last one counts; dreams are for some', async ({
  page,
  signedIn,
  door,
}) => {
  await page.clock.install();
  const { convId } = await inChat({ page, signedIn, door }, { user: { dream_group: 'B' } });
  await button(page, 'More to do').click();
  // Hovering waits until the button stands still, which needs a running clock, so it comes before
  // the pause.
  await button(page, 'Forum').hover();
  // With time stopped, no timer can fire between the two taps. They are dispatched as events
  // because this skips the checks that a real click makes first.
  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, 'Forum').dispatchEvent('click');
  await button(page, 'Dream').dispatchEvent('click');
  await page.clock.resume();
  await expect(page).toHaveURL(new RegExp(`dream-index\\?convId=${convId}`));
  await page.goBack();
  await expect(field(page)).toBeVisible();
  await expect(button(page, 'Forum')).toBeHidden();
});

test('a new character announces its ID card', async ({ page, signedIn, door }) => {
  const { address } = await prepareChat({ signedIn, door });
  // `address` has to contain a query already, since the flag is appended with `&`.
  await page.goto(`${address}&showIdCard=1`);
  await expect(words(page, 'ID Card is being generated')).toBeVisible();
  await expect(words(page, 'ID Card is ready')).toBeVisible();
  await words(page, /^OK$/).click();
  await expect(page.getByRole('dialog')).toContainText('Isolde Vane');
});

test('a new user is shown the store once, at the second message', async ({ page, signedIn, door }) => {
  const { address } = await prepareChat({ signedIn, door }, { user: { app_version: '1.2.26' } });
  await keep(page, { has_jump_pay_in_chat: '' });
  await page.goto(address);
  await send(page, 'One');
  await send(page, 'Two');
  await expect(page).toHaveURL(/messages\?type=store&from=new20&source=chat/);

  await page.goto(address);
  // The opening message and two turns of two rows make five, so the second reply is there although
  // the store had covered the chat.
  await expect(rows(page)).toHaveCount(5);
  await send(page, 'Three');
  await expect(page).toHaveURL(/chat\//);
});
