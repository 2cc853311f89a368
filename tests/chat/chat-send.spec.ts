/*
 * Drives the chat page in a browser and checks what becomes of a message when its reply is slow,
 * refused or lost. Each test opens a conversation, tells the service through `door` how to treat
 * coming calls to a path, acts on the page, and compares rows, field and hearts. A `next` or
 * `hold` has to be set before the action that makes the call, or the call slips past it. Where the
 * screen cannot show how often a message went out, `sentTo` reads the requests that arrived.
 */
import {
  answerFirstPopups,
  ASK,
  CONTEXT,
  field,
  hearts,
  inChat,
  pickPhoto,
  prepareChat,
  rows,
  send,
  submit,
  typingDots,
} from '../support/chat-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, sentTo, words } from '../support/steps';

const FAILED = 'Response generate failed';

test('the first chat of a new user, from the greeting to the first reply', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn({ messages: 100 });
  await keep(page, { CHAT_MODE_POPUP_SHOWN: '', AFFINITY_ENABLE_DEFAULT: '' });
  await page.goto(`/chat/${(await door('sample')).roleId}`);
  await answerFirstPopups(page);
  await expect(page.getByTestId('affinity')).toContainText('0/20');
  await expect(rows(page)).toHaveCount(1);
  await expect(button(page, 'Regenerate')).toBeHidden();
  await expect(button(page, 'Continue')).toBeHidden();

  // The new user has no persona yet, so this press opens the persona form instead of sending. The
  // text has to survive that detour and goes out with a second press.
  await submit(page, 'Hi');
  await page.getByRole('textbox', { name: 'Your Name' }).fill('Annie');
  await page.getByText('Female', { exact: true }).click();
  await Promise.all([page.waitForResponse(`**${CONTEXT}`), button(page, 'Create').click()]);
  await expect(field(page)).toHaveValue('Hi');

  // The reply is held back so that the typing dots last long enough to be seen. Row 0 is the
  // greeting, row 1 the message, and the reply becomes row 2.
  await door('hold', { path: ASK });
  await button(page, 'Send').click();
  await expect(rows(page).nth(1)).toContainText('Hi');
  await expect(typingDots(page)).toBeInViewport();
  await door('release', { path: ASK });
  await expect(rows(page)).toHaveCount(3);
  await expect(hearts(page)).toHaveText('99');

  const history = await rows(page).allInnerTexts();
  await page.reload();
  // allInnerTexts gives the text as rendered, while toHaveText compares textContent unless told
  // otherwise; without useInnerText, equal rows could differ in their line breaks.
  await expect(rows(page)).toHaveText(history, { useInnerText: true });
  await page.goto('/chat-history');
  await expect(page.getByTestId('conversation')).toHaveCount(1);
});

test('one message at a time, and none of blanks', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door });
  await submit(page, '   ');
  await expect(field(page)).toHaveValue('');

  await door('hold', { path: ASK });
  await submit(page, ' One ');
  await submit(page, 'Two');
  await expect(words(page, 'Please wait for the bot to reply')).toBeVisible();
  await door('release', { path: ASK });
  await expect(rows(page)).toHaveCount(3);
  await expect(field(page)).toHaveValue('Two');
  // toMatchObject also compares the length of an array, so this single entry proves that neither
  // the blanks nor 'Two' went out. ' One ' arrives trimmed.
  expect(await sentTo(door, ASK)).toMatchObject([{ finalInput: 'One', updateIdx: 0 }]);
});

test('a message that did not get through is back in the field next time', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door });
  await door('next', { path: ASK, drop: 'before' });
  await submit(page, 'Are you there?');
  await expect(button(page, 'Send again')).toBeVisible();
  await expect(words(page, FAILED)).toBeVisible();
  await expect(typingDots(page)).toBeHidden();

  await page.reload();
  await expect(field(page)).toHaveValue('Are you there?');
  await expect(field(page)).toBeFocused();
  // The restored draft is sent without typing it again. The second reload then checks that it is
  // forgotten once answered; otherwise it would be offered a second time.
  await button(page, 'Send').click();
  await expect(rows(page)).toHaveCount(3);

  await page.reload();
  await expect(rows(page)).toHaveCount(3);
  await expect(field(page)).toHaveValue('');
});

test('without hearts the message is marked and more hearts are offered', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { user: { messages: 0 } });
  await submit(page, 'Hi');
  await expect(words(page, 'No hearts left.')).toBeVisible();
  await expect(page.getByLabel('Send again')).toBeVisible();
});

test('a refused text is not kept, and a conversation that changed elsewhere is read again', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door });
  await submit(page, 'Send nudes');
  await expect(words(page, 'Unable to show potentially explicit content.')).toBeVisible();
  await expect(button(page, 'Send again')).toBeVisible();

  await door('next', { path: ASK, code: 10007 });
  await submit(page, 'Hi');
  await expect(rows(page)).toHaveCount(1);
  await expect(field(page)).toHaveValue('');
});

test('a reply that was lost on its way is fetched, not paid twice', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door });
  // Here the service does its work and takes the heart before the reply is lost. The page has to
  // find the reply in the history: 100 - 1 = 99 hearts.
  await door('next', { path: ASK, drop: 'after' });
  await submit(page, 'Hi');
  await expect(rows(page)).toHaveCount(3);
  await expect(hearts(page)).toHaveText('99');
  await expect(button(page, 'Send again')).toBeHidden();

  // The same words again, and this time the network stays away for a moment.
  await door('next', { path: ASK, drop: 'after' });
  // The first attempt to fetch the lost reply fails as well, so the page has to try once more.
  // Five rows are the greeting and two exchanges; with equal words, the older reply must not pass
  // for the new one. Two requests for two messages show that nothing was resent.
  await door('next', { path: CONTEXT, drop: 'before' });
  await submit(page, 'Hi');
  await expect(rows(page)).toHaveCount(5);
  await expect(hearts(page)).toHaveText('98');
  expect(await sentTo(door, ASK)).toHaveLength(2);
});

test('a history that failed to load is asked for again, and no persona is demanded', async ({
  page,
  signedIn,
  door,
}) => {
  const { address } = await prepareChat({ signedIn, door }, { messages: 3 });
  await door('next', { path: CONTEXT, drop: 'before' });
  await page.goto(address);
  await expect(words(page, /try again/i).first()).toBeVisible();
  // Sending without a history asks for the history again, not for a reply. The three stored rows
  // appear, and 'Hi' waits in the field.
  await submit(page, 'Hi');
  await expect(rows(page)).toHaveCount(3);
  await expect(field(page)).toHaveValue('Hi');
  expect(await sentTo(door, ASK)).toEqual([]);
});

test('a failed picture goes out again as it was, and leaves the input alone', async ({
  page,
  signedIn,
  door,
}) => {
  await inChat({ page, signedIn, door });
  const preview = page.getByTestId('photo');
  const spinner = preview.getByRole('progressbar');

  await door('hold', { path: '/uploadApi' });
  await pickPhoto(page);
  await expect(spinner).toBeVisible();
  // While the upload runs, neither sending nor removing takes effect: the text stays, and the
  // picture is still there after the release. Blanks beside a finished picture do not send it
  // either.
  await submit(page, 'Look!');
  await button(page, 'Remove picture').click();
  await expect(field(page)).toHaveValue('Look!');
  await door('release', { path: '/uploadApi' });
  await expect(spinner).toBeHidden();
  await submit(page, '  ');
  await expect(preview).toBeVisible();
  expect(await sentTo(door, ASK)).toEqual([]);

  await door('next', { path: ASK, code: 500 });
  await submit(page, 'Look!');
  await expect(preview).toBeHidden();
  // A second picture and text now occupy the input while the first message waits as failed.
  // Sending again has to take the stored message, hence two equal requests.
  await pickPhoto(page, 'amara.jpg');
  await field(page).fill('And this one');
  await expect(preview).toBeVisible();
  await button(page, 'Send again').click();
  await expect(rows(page)).toHaveCount(3);

  const [first, again] = await sentTo(door, ASK);
  expect(first).toMatchObject({ type: 'image', imageUrl: expect.stringMatching(/^chat_images\//) });
  expect(again).toEqual(first);
  await expect(field(page)).toHaveValue('And this one');
  await expect(preview).toBeVisible();

  await page.reload();
  await button(page, 'Picture').click();
  await expect(page.getByRole('dialog').locator('img')).toHaveAttribute('src', /chat_images/);
});

test('a picture that cannot be uploaded leaves the input', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door });
  await door('next', { path: '/uploadApi', status: 500 });
  await Promise.all([page.waitForResponse('**/uploadApi*'), pickPhoto(page)]);
  await expect(page.getByTestId('photo')).toBeHidden();
  await send(page, 'Never mind');
  expect((await sentTo(door, ASK))[0]).not.toHaveProperty('imageUrl');
});

test('the action marker takes what is typed next', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door });
  await field(page).pressSequentially('abcdef');
  // The caret goes from 6 to 4, then the selection grows back to 1 and covers 'bcd'. The button
  // puts '**' in its place, giving 'a**ef' with the caret at 2, between the stars.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'Shift+ArrowLeft', 'Shift+ArrowLeft', 'Shift+ArrowLeft'])
    await page.keyboard.press(key);
  await button(page, '*action*').click();
  await expect(field(page)).toHaveValue('a**ef');
  await expect(field(page)).toHaveJSProperty('selectionStart', 2);
  // These keys go to whatever has the focus, so the button must have handed it back.
  await page.keyboard.type('nods');
  await expect(field(page)).toHaveValue('a*nods*ef');
});
