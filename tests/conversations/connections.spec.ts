/*
 * Covers the list of connected characters and the page on which more are invited. The tests seed
 * or choose characters, arrange refusals with `door`, and compare the rows and ticks on the screen
 * with the calls that `sentTo` returns. Requests are counted as well as results, because a double
 * press or a late answer can leave a screen that looks right after a wrong call.
 */
import type { Page } from '@playwright/test';

import { choose, readToEnd } from '../support/conversation-steps';
import { expect, test } from '../support/kivotalk';
import { button, scrollUntil, seen, sentTo } from '../support/steps';

const postApi = (name: string) => `/api/app/post/${name}`;
/**
 * The exact match keeps a name from also finding rows whose name merely contains it.
 */
const row = (page: Page, name: string) =>
  seen(page, 'connection').filter({ has: page.getByText(name, { exact: true }) });
const marked = (page: Page) => page.getByRole('checkbox', { checked: true });

test('eleven connections come in two pages; a refused delete brings its row back', async ({
  page,
  signedIn,
  door,
}) => {
  const { id: userId } = await signedIn();
  const names = await door<string[]>('seed', { kind: 'connections', userId, count: 11 });
  await page.goto('/connection');
  // `names[0]` serves as the end of the list: reading stops when its row is reached, and eleven
  // different rows must have been met on the way.
  expect(await readToEnd(page, seen(page, 'connection'), row(page, names[0]!))).toHaveLength(11);
  // `toMatchObject` also compares the length of an array, so a third page request would fail here.
  expect(await sentTo(door, postApi('getConnectedRolesApi'))).toMatchObject([{ page: 1 }, { page: 2 }]);

  await door('next', { path: postApi('deleteConnectionApi'), code: 500 });
  await choose(page, row(page, names[0]!), 'Delete');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The same row is chosen again, which works only if the refusal brought it back.
  await choose(page, row(page, names[0]!), 'Delete');
  await expect(row(page, names[0]!)).toBeHidden();
});

test('a character that the user spoke to is connected and shows its level', async ({
  page,
  signedIn,
  door,
}) => {
  const { id: userId } = await signedIn();
  // The score lies below zero so that the row has to show an unhappy face.
  await door('chat', { userId, roleId: (await door('sample')).roleId, total_score: -5 });
  await page.goto('/connection');
  await expect(seen(page, 'connection')).toContainText('🙁');
});

test('two marked characters are connected by one call, also at a double press', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn();
  await page.goto('/connection');
  await page.getByText('Invite More Friends').click();
  await page.getByRole('checkbox').first().click();
  await page.getByPlaceholder('Search for more characters').fill('ar');
  await page.keyboard.press('Enter');
  // A new search drops the tick set before it, so the two ticks that follow are the only ones that
  // Confirm sends.
  await expect(marked(page)).toHaveCount(0);
  for (const place of [0, 1]) await page.getByRole('checkbox').nth(place).click();

  await door('next', { path: postApi('connectRolesApi'), code: 500 });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The refusal keeps both ticks, and Confirm can be pressed again without choosing anew.
  await expect(marked(page)).toHaveCount(2);
  await button(page, 'Confirm').dblclick();
  await expect(seen(page, 'connection')).toHaveText([/ar/i, /ar/i]);
  // One call was refused and one came from the double press; a press that counted twice would make
  // three.
  expect(await sentTo(door, postApi('connectRolesApi'))).toHaveLength(2);
});

test('further pages belong to the last search, also when an earlier one is answered late', async ({
  page,
  signedIn,
  door,
}) => {
  const SEARCH = postApi('searchRolesInPostApi');
  await signedIn();
  let answerFirst = () => {};
  // The promise runs its function at once, so `answerFirst` is the real resolver before any
  // request is held.
  const mayAnswer = new Promise<void>((resolve) => (answerFirst = resolve));
  await page.route(`**${SEARCH}`, async (route) => {
    // Only the search with empty text waits; the search for "a" passes and is answered first.
    if (!route.request().postDataJSON().searchContent) await mayAnswer;
    await route.continue();
  });
  // The first page of ten must leave something to scroll to.
  await page.setViewportSize({ width: 390, height: 620 });
  await page.goto('/invite-conn');
  const search = page.getByPlaceholder('Search for more characters');
  await search.fill('a');
  await search.press('Enter');
  // The unfiltered answer is still held, so a visible checkbox can only come from the search for
  // "a".
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  // The entries are evaluated in order: the wait is in place before the held request is let go,
  // and its answer cannot be missed.
  await Promise.all([
    page.waitForResponse((reply) => reply.request().postData()?.includes('"searchContent":""') ?? false),
    answerFirst(),
  ]);

  // The text is filled in without Enter. The next page must follow the last search that was sent,
  // not what the field says now.
  await search.fill('typed, never sent');
  const further = async () => (await sentTo(door, SEARCH)).find((body) => body.page === 2);
  await scrollUntil(page, async () => expect(await further()).toBeDefined());
  expect(await further()).toMatchObject({ searchContent: 'a' });
});

test('on the way to a first post everybody can be chosen at once', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/invite-conn?isFirstTime=1&delta=1');
  // A fourth checkbox shows that characters have loaded; pressing "Select All" earlier might find
  // nobody to mark.
  await expect(page.getByRole('checkbox').nth(3)).toBeVisible();
  const all = page.getByRole('checkbox', { name: 'Select All' });
  await all.click();
  await expect(page.getByRole('checkbox').nth(3)).toBeChecked();
  await all.click();
  // No tick may remain, and that includes the one on "Select All" itself.
  await expect(marked(page)).toHaveCount(0);

  await all.click();
  const steps = await page.evaluate(() => history.length);
  await button(page, 'Confirm').click();
  await expect(page).toHaveURL(/\/create-post$/);
  // An unchanged length means that Confirm added no entry to the browser history on its way to the
  // new post.
  expect(await page.evaluate(() => history.length)).toBe(steps);
});
