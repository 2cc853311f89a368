/*
 * Goes through the menu of a chat message: editing, deleting, favourites and feedback, and where
 * the held message is drawn. Most tests open the same three messages with inChat, pick an entry
 * with fromMenu, and then compare the rows on screen with the calls that the service recorded.
 * Refusals and holds are arranged through door before the entry is chosen, which makes it possible
 * to see what the app shows before an answer and what it takes back after one. A reload shows what
 * was really kept.
 */
import { fromMenu, openMenu, inChat, messageList, rows } from '../support/chat-steps';
import { expect, test } from '../support/kivotalk';
import { reply } from '../support/sample-reply';
import { backFromPopup } from '../support/sheet-steps';
import { button, sentTo } from '../support/steps';

const COLLECT = '/api/app/chat/collectChatMessagesApi';
const REPORT = '/api/go/chat/chatreport';

/**
 * The three kinds behave differently in the menu: an opening message, the user's own words, and a
 * reply with two variants. With content_id 1 the reply starts on its second variant, so the tests
 * look for Second try.
 */
const messages = [
  reply(['Welcome']),
  { role: 'user' as const, content: 'My words' },
  reply(['First try', 'Second try'], { content_id: 1 }),
];

test('each message is offered what can be done to it, and stays where it stood', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat(
    { page, signedIn, door },
    { messages: [...messages, reply(['Spoken'], { voice_id: 'warm' })] },
  );
  // Each list is compared as a whole, so order and number of the entries count too. A spoken reply
  // offers neither Edit nor Copy, the opening message cannot be edited or deleted, and the user's
  // own words take no feedback.
  const offers = {
    Spoken: ['Add to Favorites', 'Delete', 'Multi-Select', 'Feedback'],
    'Second try': ['Edit', 'Copy', 'Add to Favorites', 'Delete', 'Multi-Select', 'Feedback'],
    'My words': ['Edit', 'Copy', 'Add to Favorites', 'Delete', 'Multi-Select'],
    Welcome: ['Copy', 'Add to Favorites', 'Multi-Select', 'Feedback'],
  };
  for (const [text, entries] of Object.entries(offers)) {
    await openMenu(page, text);
    await expect(page.getByRole('menuitem')).toHaveText(entries);
    await expect(page.getByRole('menu')).toBeInViewport({ ratio: 1 });
    // A press in the corner, away from the menu, closes it so that the next message can be held.
    await page.mouse.click(5, 5);
  }
  await openMenu(page, 'Welcome');
  // While the menu is open the text exists twice, in the list and as a copy on top. Equal boxes
  // mean that the message does not seem to move.
  const [bubble, copy] = await page.getByText('Welcome', { exact: true }).all();
  expect(await copy!.boundingBox()).toEqual(await bubble!.boundingBox());
});

test('an edit is marked and kept, and whatever looks like markup stays text', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages });
  const editor = page.getByRole('textbox', { name: 'Edit' });
  await fromMenu(page, 'My words', 'Edit');
  await expect(editor).toBeFocused();
  // Nothing is left of this text once markup and spaces are taken away, so the edit is not
  // accepted and the same editor stays open for the next fill.
  await editor.fill(' <b></b> ');
  await button(page, 'Edit').click();
  await editor.fill('I <3 you, x > y ');
  await button(page, '*action*').click();
  // The text has 16 characters, and the button adds a pair of asterisks; position 17 is between
  // them, so the typed word becomes *bows*. Typing before the caret has arrived there would put
  // the word elsewhere.
  await expect.poll(() => editor.evaluate((field: HTMLTextAreaElement) => field.selectionStart)).toBe(17);
  await page.keyboard.type('bows');
  await button(page, 'Edit').click();
  await expect(editor).toBeHidden();

  await fromMenu(page, 'Second try', 'Edit');
  // A tag that is never closed must survive as plain text, while the asterisks after it still work
  // as styling. In the expected row the a is followed directly by the variant counter, 2 / 2.
  await editor.fill('<img src=x onerror=alert(1) *a*');
  await button(page, 'Edit').click();
  const shown = ['Welcome', 'I <3 you, x > y bows(Edited)', '<img src=x onerror=alert(1) a2 / 2'];
  await expect(rows(page)).toHaveText(shown);
  // Two calls in all, so the empty edit was never sent. The second one has index 1 because the
  // second variant was the one on screen.
  await expect
    .poll(() => sentTo(door, '/api/app/chat/rewriteApi'))
    .toMatchObject([{ rewriteIdx: 0 }, { rewriteIdx: 1 }]);
  await page.reload();
  await expect(rows(page)).toHaveText(shown);
  await expect(page.locator('img[src="x"]')).toHaveCount(0);
});

test('an edit or a delete that the service refuses is taken back', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages });
  await door('next', { path: '/api/app/chat/rewriteApi', code: 500 });
  await fromMenu(page, 'My words', 'Edit');
  await page.getByRole('textbox', { name: 'Edit' }).fill('Other words');
  await button(page, 'Edit').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(rows(page).nth(1)).toHaveText('My words');

  const path = '/api/app/chat/deleteMsgApi';
  await door('next', { path, code: 500 });
  // With the answer held, the row has to disappear before the service has said anything. After the
  // release the refusal brings it back to its old place.
  await door('hold', { path });
  await fromMenu(page, 'My words', 'Delete');
  await expect(rows(page)).toHaveCount(2);
  await door('release', { path });
  await expect(rows(page).nth(1)).toHaveText('My words');

  // The reload must not overtake the call, which would otherwise be cut off before the service has
  // deleted anything.
  await Promise.all([page.waitForResponse(`**${path}`), fromMenu(page, 'Second try', 'Delete')]);
  await page.reload();
  await expect(rows(page)).toHaveText(['Welcome', 'My words']);
});

test('a favourite needs a title and keeps it after a refusal; the reply can still be regenerated', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door }, { messages });
  const title = page.getByRole('textbox', { name: 'Title' });
  await fromMenu(page, 'My words', 'Add to Favorites');
  await backFromPopup(page, title);
  await fromMenu(page, 'Second try', 'Add to Favorites');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Title is required~')).toBeVisible();

  await door('next', { path: COLLECT, code: 500 });
  await title.fill('A good day');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // After the refusal the title is still in the field, so the next press can send it again
  // unchanged.
  await expect(title).toHaveValue('A good day');

  await button(page, 'Confirm').click();
  await expect(page.getByText("You've favorited a conversation")).toBeVisible();
  // Index 1 is the attempt after the refused one. The content sent is that of the first variant,
  // although the second is on screen.
  expect((await sentTo(door, COLLECT))[1]).toMatchObject({
    title: 'A good day',
    first_msg_content: 'First try',
  });
  // The reply stood at its last variant, so going on asks for a new one and the counter grows from
  // 2 / 2 to 3 / 3.
  await button(page, 'Next reply').click();
  await expect(page.getByText('3 / 3')).toBeVisible();

  await page.reload();
  await page.getByRole('link', { name: 'OK>>' }).click();
  await expect(page.getByText('A good day')).toBeVisible();
});

test('feedback sends its reason, once for each reply, and no description that is too long', async ({
  page,
  signedIn,
  door,
}) => {
  const { convId } = await inChat({ page, signedIn, door }, { messages });
  // Others needs a description, so Submit is blocked until one is filled in. If a reason is given,
  // it is chosen afterwards and replaces Others, which lets a test see what becomes of the
  // description.
  const report = async (description: string, reason?: string) => {
    await fromMenu(page, 'Second try', 'Feedback');
    await page.getByRole('radio', { name: 'Others' }).click();
    await expect(button(page, 'Submit')).toBeDisabled();
    await page.getByPlaceholder('Please describe the issue').fill(description);
    if (reason) await page.getByRole('radio', { name: reason }).click();
    await button(page, 'Submit').click();
    await expect(button(page, 'Submit')).toBeHidden();
  };
  // One character over the limit of 200. The sheet closes, but no call is made, as the recorded
  // list below begins with cut_off.
  await report('x'.repeat(201));
  await expect(page.getByText('Please enter up to 200 characters.')).toBeVisible();
  await report('Forgotten with the next choice', 'Cut Off');
  await expect(page.getByText('Feedback submitted')).toBeVisible();
  await report('Once more');
  await expect(page.getByText('You have already reported this reply.')).toBeVisible();

  const [first, second] = await sentTo(door, REPORT);
  expect(first).toMatchObject({ convId, reportTag: 'cut_off' });
  // The description was typed while Others was chosen and must not be sent along with another
  // reason.
  expect(first).not.toHaveProperty('otherContent');
  expect(second).toMatchObject({ reportTag: 'other', otherContent: 'Once more' });
});

test('the late answer to one feedback leaves the next one open', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages });
  const reason = page.getByRole('radio', { name: 'Nonsense' });
  await door('hold', { path: REPORT });
  await fromMenu(page, 'Second try', 'Feedback');
  await reason.click();
  await button(page, 'Submit').click();
  await button(page, 'Close').click();
  // The first sheet has to be gone completely, because the same locator is used for the radio
  // button of the next one.
  await expect(reason).toHaveCount(0);

  await fromMenu(page, 'Welcome', 'Feedback');
  // The first answer is let through only when the second sheet is open. If that answer closed
  // whichever sheet is showing, the press on the reason below would find nothing.
  await door('release', { path: REPORT });
  await expect(page.getByText('Feedback submitted')).toBeVisible();
  await reason.click();
  await button(page, 'Submit').click();
  await expect.poll(() => sentTo(door, REPORT)).toHaveLength(2);
});

test('in a wide window the app keeps the width of a phone, and a held message its place', async ({
  page,
  signedIn,
  door,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await inChat({ page, signedIn, door }, { messages: ['Hello there', 'Welcome'] });
  // The column is centred: 1280 minus 420 leaves 860, half of it on each side, so it starts at
  // 430.
  expect(await messageList(page).boundingBox()).toMatchObject({ x: 430, width: 420 });
  const { x } = (await page.getByText('Hello there').boundingBox())!;
  await openMenu(page, 'Hello there');
  // The last match is the copy drawn over the list. It is polled because it may still be moving,
  // and a difference of less than half a pixel is accepted.
  await expect
    .poll(async () => (await page.getByText('Hello there').last().boundingBox())?.x)
    .toBeCloseTo(x, 0);
});
