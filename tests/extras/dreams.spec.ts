/*
 * Follows a dream from the draw, through the choice of a card and the writing of the text, to the
 * list of past dreams. Drawing and writing are separate requests, `CATCH` and `GENERATE`, so
 * either can fail, hang or be finished later without the other. The number given to `withDreams`
 * or `onDreamHome` is how many dreams exist already: none leaves three free draws, and with three
 * the next one costs hearts. The tests count requests and hearts to show that no press is charged
 * twice or sent after the user has gone.
 */
import { fromActionBar, rows } from '../support/chat-steps';
import {
  confirmButton,
  drawButton,
  dreamApi,
  onDreamHome,
  revealCard,
  withDreams,
} from '../support/dream-steps';
import { heartsHeld, pullDown } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, OFFLINE, reported, scrollUntil, seen, sentTo, words } from '../support/steps';

const CATCH = dreamApi('catch_dream');
const GENERATE = dreamApi('generate_dream');
const LIST = dreamApi('get_dream_list');
/**
 * Kept in the page before it opens, this makes a paid draw go ahead without its question. Tests of
 * the draw itself use it to reach the request with one press.
 */
const NOT_ASKED = { DREAM_RADIO_NOT_SHOW_KEY: 'Y' };

test('a free dream is drawn, read, drawn again, and leads back to its chat', async ({
  page,
  signedIn,
  door,
}) => {
  const { address, convId, userId, roleId } = await withDreams({ page, signedIn, door }, 0, {
    user: { dream_group: 'B' },
  });
  // This adds a newer chat with the same character. The way back from the dream must still find
  // `convId`, whose three rows are counted before and after.
  await door('chat', { userId, roleId, messages: 7 });
  await door('dreamKind', { convId, kind: 'passionate' });
  await page.goto(address);
  await expect(rows(page)).toHaveCount(3);
  await fromActionBar(page, 'Dream');
  await expect(drawButton(page)).toContainText('Free (3/3)');
  // Three presses in a row must use up one draw only: the count goes from 3/3 to 2/3 and a single
  // `CATCH` is sent.
  await drawButton(page).click({ clickCount: 3 });
  await revealCard(page);
  await expect(heading(page, 'Dream of Desire')).toBeVisible();
  await expect(words(page, '“This is what I say at turn 1.”').last()).toBeVisible();
  await expect(drawButton(page)).toContainText('Free (2/3)');
  expect(await sentTo(door, CATCH)).toHaveLength(1);

  // A different kind gives the second dream another heading, so that "Back" can be seen to return
  // to the first one.
  await door('dreamKind', { convId, kind: 'memory' });
  await drawButton(page).click();
  await revealCard(page);
  await expect(heading(page, 'Dream of Memories')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Dream of Desire')).toBeVisible();
  // The first dream was opened at 2/3, so its button must have been brought up to date after the
  // second draw.
  await expect(drawButton(page)).toContainText('Free (1/3)');
  expect(await heartsHeld(door)).toBe(100);

  await button(page, 'Start to Chat').click();
  await expect(page).toHaveURL(new RegExp(`chat/${roleId}\\?convId=${convId}`));
  await expect(rows(page)).toHaveCount(3);
  const events = await reported({ page, door }, 'dream_draw', 'dream_again', 'dream_chat');
  expect(events.map(({ name }) => name)).toEqual(['dream_draw', 'dream_again', 'dream_chat']);
});

test('a paid draw asks first, and closing the question drops the press', async ({ page, signedIn, door }) => {
  await onDreamHome({ page, signedIn, door }, 3, { user: { newyear_group: 'B' } });
  // A string here must match the whole text, and the label and price have no space between them.
  // Group B pays 24, which is the usual 30 less 20%.
  await expect(drawButton(page)).toHaveText('Draw Dream24');
  await drawButton(page).click();
  // The confirmation and the closing run in one call in the page, before a timer could send the
  // draw. The fixed wait that follows gives a delayed request time to betray itself.
  await confirmButton(page).evaluate((draw: HTMLElement) => {
    draw.click();
    draw.closest('[role=dialog]')!.querySelector<HTMLElement>('[aria-label=Close]')!.click();
  });
  await page.waitForTimeout(900);
  expect(await sentTo(door, CATCH)).toEqual([]);

  await drawButton(page).click();
  await confirmButton(page).click();
  await revealCard(page);
  // One draw leaves 100 - 24 = 76 hearts, and the next, which goes straight to the cards, leaves
  // 76 - 24 = 52.
  expect(await heartsHeld(door)).toBe(76);
  // "Don't show Again" was ticked.
  await drawButton(page).click();
  await expect(button(page, 'Card 1')).toBeVisible();
  expect(await heartsHeld(door)).toBe(52);
});

test('too poor: the question stays under the popup', async ({ page, signedIn, door }) => {
  await onDreamHome({ page, signedIn, door }, 3, { user: { messages: 5 } });
  await drawButton(page).click();
  await confirmButton(page).click();
  await button(page, 'Get More Hearts').click();
  await expect(page).toHaveURL(/messages/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Back').click();
  // The question comes back usable after the detour, so the button must not be stuck in the state
  // of a draw under way.
  await expect(confirmButton(page)).toBeEnabled();
});

test('leaving drops the press, and a reply after leaving opens nothing', async ({ page, signedIn, door }) => {
  await keep(page, NOT_ASKED);
  const { home } = await onDreamHome({ page, signedIn, door }, 3);
  // With no question to answer, the press would draw at once. Leaving within the same call must
  // still cancel it.
  await drawButton(page).evaluate((draw: HTMLElement) => {
    draw.click();
    document.querySelector<HTMLElement>('[aria-label=Back]')!.click();
  });
  await page.waitForTimeout(900);
  expect(await sentTo(door, CATCH)).toEqual([]);

  await page.goto(home);
  await door('hold', { path: CATCH });
  await drawButton(page).click();
  // The disabled button shows that the draw is waiting for its held reply, so "Back" now leaves in
  // the middle of it.
  await expect(drawButton(page)).toBeDisabled();
  await button(page, 'Back').click();
  // Listening starts before the release, as the reply could otherwise arrive unnoticed. The 300 ms
  // after it leave time for a page to open wrongly.
  await Promise.all([page.waitForResponse(`**${CATCH}`), door('release', { path: CATCH })]);
  await page.waitForTimeout(300);
  await expect(page).not.toHaveURL(/dream/);
  await page.goto(home);
  // The draw was paid although its reply came too late, so the next visit shows its cards. Only
  // this one was charged, not the press dropped earlier: 100 - 30 = 70.
  await expect(button(page, 'Card 1')).toBeVisible();
  expect(await heartsHeld(door)).toBe(70);
});

test('a failed draw is said; a paid one whose reply is lost still shows its cards', async ({
  page,
  signedIn,
  door,
}) => {
  await keep(page, NOT_ASKED);
  await onDreamHome({ page, signedIn, door }, 3);
  // Dropped before it is carried out, this draw costs nothing. The next one is dropped after, so
  // it is paid, and the 70 hearts left at the end account for one draw of 30.
  await door('next', { path: CATCH, drop: 'before' });
  await drawButton(page).click();
  await expect(words(page, OFFLINE)).toBeVisible();

  await door('next', { path: CATCH, drop: 'after' });
  await drawButton(page).click();
  await expect(button(page, 'Card 1')).toBeVisible();
  expect(await heartsHeld(door)).toBe(70);
});

test('nothing is drawn or promised until the free draws are known', async ({ page, signedIn, door }) => {
  await keep(page, NOT_ASKED);
  await door('next', { path: dreamApi('check_dream_free'), code: 500 });
  await onDreamHome({ page, signedIn, door }, 3);
  await expect(words(page, 'Please try again later.')).toBeVisible();
  await expect(drawButton(page)).toHaveText('Draw Dream');
  // Since no question would hold it back, this press could spend hearts at an unknown price. It
  // must only fetch the count again, after which the price of 30 appears and still no `CATCH` has
  // been sent.
  await drawButton(page).click();
  await expect(drawButton(page)).toHaveText('Draw Dream30');
  expect(await sentTo(door, CATCH)).toEqual([]);
});

test('a dream that cannot be written locks nobody in, and is finished later', async ({
  page,
  signedIn,
  door,
}) => {
  const { home } = await withDreams({ page, signedIn, door }, 1, { unfinished: true });
  // The first two requests to write are refused, so the dream can be finished only by a later one.
  await door('next', { path: GENERATE, code: 500, times: 2 });
  await page.goto(home);
  await revealCard(page);
  await expect(words(page, 'Failed')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Past Dreams').click();
  await expect(seen(page, 'dream')).toContainText('Failed');
  await seen(page, 'dream').click();
  await revealCard(page);
  await words(page, 'Click to try again').click();
  await expect(heading(page, 'Dream of Pure Love')).toBeVisible();
  await button(page, 'Back').click();
  // The list was loaded while the dream was marked as failed, so its row has to change once the
  // text is written.
  await expect(seen(page, 'dream')).toContainText('Dream of Pure Love');
});

test('the back arrow works while a dream is being written', async ({ page, signedIn, door }) => {
  const { home } = await withDreams({ page, signedIn, door }, 1, { unfinished: true });
  await door('hold', { path: GENERATE });
  await page.goto(home);
  await revealCard(page);
  await expect(page).toHaveURL(/dream-detail/);
  await button(page, 'Back').click();
  await expect(heading(page, 'Dream')).toBeVisible();
});

test('a dream that takes more than 90 seconds counts as failed', async ({ page, signedIn, door }) => {
  const { ids, query } = await withDreams({ page, signedIn, door }, 1, { unfinished: true });
  // The clock has to be replaced before the page loads, or the page would start its time limit on
  // the real one.
  await page.clock.install();
  await door('hold', { path: GENERATE });
  await page.goto(`/dream-detail?id=${ids[0]}&needGenerate=Y&${query}`);
  // One dream of three is used, hence 2/3. Seeing the count also shows that the page is running
  // before the time jumps ahead.
  await expect(drawButton(page)).toContainText('Free (2/3)');
  // After 60 seconds the dream is still being written, and 30 more bring it to the limit of 90.
  // Checking both sides catches a limit that is too short as well as one that is missing.
  await page.clock.fastForward(60_000);
  await expect(words(page, 'Failed')).toBeHidden();
  await page.clock.fastForward(30_000);
  await expect(words(page, 'Failed')).toBeVisible();

  await door('release', { path: GENERATE });
  await words(page, 'Click to try again').click();
  await expect(heading(page, 'Dream of Pure Love')).toBeVisible();
});

test('a kind that the app does not know is revealed and read all the same', async ({
  page,
  signedIn,
  door,
}) => {
  const { convId } = await onDreamHome({ page, signedIn, door }, 0);
  await door('dreamKind', { convId, kind: 'nightmare' });
  await drawButton(page).click();
  await revealCard(page);
  // Only the text is checked, since an unknown kind has no heading that the test could expect.
  await expect(words(page, '“This is what I say at turn 1.”')).toBeVisible();
});

test('the history comes in pages, and opens a dream without writing it again', async ({
  page,
  signedIn,
  door,
}) => {
  const { history } = await withDreams({ page, signedIn, door }, 16);
  // Lists the page numbers asked for so far, in order, which shows repeated loads that the rows on
  // the screen would not.
  const pages = async () => (await sentTo(door, LIST)).map((body) => body.page);
  await page.goto(history);
  // The short timeout makes each failed check give up quickly, so that the scrolling goes on.
  await scrollUntil(page, () => expect(seen(page, 'dream')).toHaveCount(16, { timeout: 200 }));
  await page.mouse.wheel(0, -3000);
  await expect(seen(page, 'dream').first()).toBeInViewport();
  expect(await pages()).toEqual([1, 2]);

  await pullDown(page, 'Dream of Desire');
  await expect.poll(async () => (await pages())[2]).toBe(1);
  // A refresh may show fewer rows until later pages are loaded again, but more than 16 would mean
  // that old rows were kept beside the new.
  expect(await seen(page, 'dream').count()).toBeLessThanOrEqual(16);

  await seen(page, 'dream').filter({ hasText: 'Memories' }).first().click();
  await expect(heading(page, 'Dream of Memories')).toBeVisible();
  expect(await sentTo(door, GENERATE)).toEqual([]);
});

test('the intro opens at the slide on which it was closed', async ({ page, signedIn, door }) => {
  await onDreamHome({ page, signedIn, door }, 0);
  await button(page, 'Help').click();
  await heading(page, 'Catch a Dream').waitFor();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the slides before
  // the sideways scroll.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(350, 0);
  await expect(heading(page, 'Dream Type')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Help').click();
  // A slide that is scrolled aside still counts as visible, so the check asks whether the text is
  // within the viewport.
  await expect(words(page, '10%')).toBeInViewport();
});
