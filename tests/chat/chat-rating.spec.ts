/*
 * Follows the two questions for a rating: the one about the conversation, asked on leaving a chat,
 * and the one about the app, asked after a counted number of replies. The first group taps stars
 * and reasons, checks where the user ends up and compares the exact ratings sent to `SCORE`. The
 * second starts from a counter kept on the device and reads it again afterwards.
 */
import { inChat, send } from '../support/chat-steps';
import { stored } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { backFromPopup, CHARACTER, leavingToRate } from '../support/sheet-steps';
import { button, sentTo, words } from '../support/steps';

const SCORE = '/api/app/user/scoreApi';
const TAB = /\/chat-history$/;

test('four stars are sent at once, and the chat is left even when that fails', async ({
  page,
  door,
  signedIn,
}) => {
  const { convId } = await leavingToRate({ page, door, signedIn });
  await door('next', { path: SCORE, code: 500 });
  // The double tap must send one rating: the expected list has a single entry, and its length is
  // compared too.
  await button(page, '4 of 5 stars').dblclick();
  await expect(page).toHaveURL(TAB);
  expect(await sentTo(door, SCORE)).toMatchObject([
    { score: '4', convId, detail: '{"content":"","tags":[]}' },
  ]);

  // The rating failed, but leaving the same chat again must go straight to the tab without another
  // question.
  await words(page, CHARACTER).click();
  await button(page, 'Back').click();
  await expect(page).toHaveURL(TAB);
});

test('a low rating needs a reason', async ({ page, door, signedIn }) => {
  await leavingToRate({ page, door, signedIn });
  // A tap away from the stars must leave the question open, as the next step needs it.
  await page.mouse.click(195, 100);
  await button(page, '2 of 5 stars').click();
  // Sent without a reason, this must do nothing; otherwise the list below would hold two ratings.
  await button(page, 'Send the rating').click();
  // The second tap on "App" takes it back, so one tag remains, and it is sent without its emoji.
  for (const reason of ['📱App', '💬AI Reply', '📱App']) await button(page, reason).click();
  await button(page, 'Send the rating').click();
  await expect(page).toHaveURL(TAB);
  expect(await sentTo(door, SCORE)).toMatchObject([
    { score: '2', detail: '{"content":"","tags":["AI Reply"]}' },
  ]);
});

test("the system's back button leaves without a rating, and the next chat does not ask", async ({
  page,
  door,
  signedIn,
}) => {
  await leavingToRate({ page, door, signedIn });
  await backFromPopup(page, page.getByText('Rate your conversation'));
  await expect(page).toHaveURL(TAB);
  await words(page, CHARACTER).click();
  await button(page, 'Back').click();
  await expect(page).toHaveURL(TAB);
  expect(await sentTo(door, SCORE)).toEqual([]);
});

test('"Other Reasons" takes the rating to a page of its own, which leaves the chat too', async ({
  page,
  door,
  signedIn,
}) => {
  await leavingToRate({ page, door, signedIn });
  await button(page, '1 of 5 stars').click();
  await button(page, 'Other Reasons').click();
  await expect(button(page, 'Submit')).toBeDisabled();
  await expect(button(page, 'Other Reasons')).toBeHidden();
  // Replaces the single star that was brought along from the sheet; the rating sent must say 5.
  await button(page, '5 of 5 stars').click();
  await page.getByPlaceholder('Enter your reasons').fill('Too polite');
  await button(page, 'Submit').click();
  await expect(page).toHaveURL(TAB);
  expect(await sentTo(door, SCORE)).toMatchObject([
    { score: '5', detail: '{"content":"Too polite","tags":[]}' },
  ]);
});

test('from a chat that was opened by its address, the rating page leads to the tabs', async ({
  page,
  door,
  signedIn,
}) => {
  // This chat was loaded directly, so no list of chats lies beneath it, and the tabs are expected
  // instead of `TAB`.
  await inChat({ page, door, signedIn }, { messages: 19 });
  await send(page, 'Good night');
  for (const name of ['Back', '1 of 5 stars', 'Other Reasons']) await button(page, name).click();
  await page.getByPlaceholder('Enter your reasons').fill('Too polite');
  await button(page, 'Submit').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});

test.describe('the hundredth reply asks for a rating of the app', () => {
  test.beforeEach(async ({ page, door, signedIn }) => {
    // Must be stored before the chat opens. The reply to "Hi" then raises 99 to 100 and brings up
    // the question.
    await keep(page, { RECORD_CHAT_TIMES_FOR_APPSCORE: '99' });
    await inChat({ page, door, signedIn });
    await send(page, 'Hi');
  });

  test('after five stars nothing is counted that day', async ({ page }) => {
    // Listening starts before the tap, because the new page could open before a later wait began.
    const storePage = page.context().waitForEvent('page');
    await button(page, 'Rate 5 Stars').click();
    await expect(await storePage).toHaveURL(/\/en\/store/);
    await page.bringToFront();
    await send(page, 'Done');
    // A further reply has come since the stars were given, and the counter still stands at 0.
    expect((await stored(page)).RECORD_CHAT_TIMES_FOR_APPSCORE).toBe('0');
  });

  test('feedback leads to its form', async ({ page }) => {
    await button(page, 'Give Feedback').click();
    await expect(page).toHaveURL(/\/survey/);
    expect((await stored(page)).RECORD_APPEAR_APPSCORE_NEW_20250328).toBeUndefined();
  });
});
