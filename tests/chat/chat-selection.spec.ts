/*
 * Tests choosing several messages in a chat, to save them as a poster or to delete them.
 * `beginWith` opens the choice from one message's menu, `tick` switches others on or off, and the
 * buttons then act on what is chosen. `lines` numbers its messages, which lets the tests name them
 * on the page and compare them with what was sent.
 */
import type { Page } from '@playwright/test';

import { ASK, field, fromMenu, inChat, rows, scrollToTop, submit } from '../support/chat-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, sentTo, words } from '../support/steps';

const DELETE = '/api/app/chat/deleteBatchMsgApi';

/** "Line 0" is the greeting. */
const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    content: `Line ${index}`,
    role: index % 2 ? ('user' as const) : ('char' as const),
  }));

const beginWith = (page: Page, text: string) =>
  fromMenu(page, page.getByText(text, { exact: true }), 'Multi-Select');
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).click();
const selected = (page: Page, count: number) => words(page, `Selected ${count} Mes.`);

async function deleteSelected(page: Page) {
  await button(page, 'Delete').click();
  await button(page, 'Confirm').click();
}

test('three messages make a poster, two do not', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages: lines(5) });
  await beginWith(page, 'Line 3');
  await tick(page, 'Line 1');
  await button(page, 'Download').click();
  await expect(words(page, 'Please select at least 3 messages')).toBeVisible();

  await tick(page, 'Line 2');
  await Promise.all([page.waitForEvent('download'), button(page, 'Download').click()]);
  await expect(words(page, 'Download success')).toBeVisible();
  await expect(field(page)).toBeVisible();
  expect(await sentTo(door, '/create')).toMatchObject([
    { type: 'chat-history', isDarkTheme: false, lists: lines(4).slice(1) },
  ]);
});

test('a poster that may not be saved is no success', async ({ page, signedIn, door }) => {
  // Has to be stored before the chat is opened; the poster itself may succeed, but saving it is
  // refused.
  await keep(page, { gallery_permission: 'refused' });
  await inChat({ page, signedIn, door }, { messages: lines(3) });
  await beginWith(page, 'Line 2');
  await tick(page, 'Line 1');
  await tick(page, 'Line 0');
  await button(page, 'Download').click();
  await expect(words(page, 'Download failed')).toBeVisible();
  await expect(field(page)).toBeVisible();
});

test('twenty-one are too many for a poster; the choice can begin anew', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages: lines(21) });
  await scrollToTop(page);
  await expect(rows(page)).toHaveCount(21);
  await beginWith(page, 'Line 2');
  for (const { content } of lines(21)) if (content !== 'Line 2') await tick(page, content);
  await button(page, 'Share').click();
  await expect(words(page, 'Please select at most 20 messages')).toBeVisible();
  await button(page, 'Reselect').click();
  // "Reselect" empties the choice but does not end it; leaving takes the Back button.
  await expect(selected(page, 0)).toBeVisible();
  await button(page, 'Back').click();
  await expect(field(page)).toBeVisible();
});

test('the greeting stays, and so does what the service would not delete', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: lines(5) });
  await beginWith(page, 'Line 0');
  await button(page, 'Delete').click();
  await expect(words(page, 'You cannot delete the First Message.')).toBeVisible();

  for (const line of ['Line 0', 'Line 1', 'Line 3']) await tick(page, line);
  await door('next', { path: DELETE, code: 500 });
  await deleteSelected(page);
  await expect(words(page, 'Something went wrong')).toBeVisible();
  await expect(rows(page)).toContainText(['Line 0', 'Line 1', 'Line 2', 'Line 3', 'Line 4']);

  await beginWith(page, 'Line 1');
  // Reloading before the answer could cut the request off. The four rows afterwards come from the
  // service, so the deletion is lasting.
  await Promise.all([page.waitForResponse(`**${DELETE}`), deleteSelected(page)]);
  await page.reload();
  await expect(rows(page)).toHaveCount(4);
});

test('a failed message is deleted with its draft, and the service never hears its id', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages: lines(3) });
  await door('next', { path: ASK, code: 500 });
  await submit(page, 'Unsent');
  await expect(button(page, 'Send again')).toBeVisible();
  await beginWith(page, 'Line 1');
  await tick(page, 'Unsent');
  // Two messages were tapped, yet the count stays at 1: a stored message and a failed one are not
  // chosen together.
  await expect(selected(page, 1)).toBeVisible();
  await button(page, 'Back').click();

  await beginWith(page, 'Unsent');
  await deleteSelected(page);
  // The draft lies under a key with this prefix. It may disappear a moment after the tap, so the
  // keys are polled.
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).join()))
    .not.toContain('chat_prefix_');
  await expect(rows(page)).toHaveCount(3);
  // A deletion is still requested, but its list of ids is empty.
  expect(await sentTo(door, DELETE)).toMatchObject([{ msgIds: [] }]);
});
