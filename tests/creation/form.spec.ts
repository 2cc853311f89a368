/*
 * Runs the character form from first input to the finished chat, for new characters, drafts and
 * edits. Helpers bring the page to a filled form, a draft or an edit; door then delays, fails or
 * drops replies, and the tests compare what the page shows with the requests that were sent.
 * Several tests repeat a press or a request on purpose and expect one character, one request or
 * one removal. The rest covers review, banned users, the preview, small screens and the caret in
 * the enlarged editor.
 */
import type { Page } from '@playwright/test';

import { addPicture, fillForm, inDraft, inEdit, roleApi, textbox } from '../support/creation-steps';
import { userOf } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, REFUSED, reported, seen, sentTo, words } from '../support/steps';

const CREATE = roleApi('create_role');
const UPDATE = roleApi('update_role');
const UPLOAD = { path: '/uploadApi' };

const editorField = (page: Page) => seen(page, 'editor').getByRole('textbox');

/**
 * Searches by the tag and the introduction instead of the name, so it also works after a rename. A
 * count of exactly one proves two things: the character was published, and no second copy came
 * from a repeated request.
 */
async function expectFoundOnce(page: Page) {
  await page.goto('/search?tag=Letters');
  await page.getByPlaceholder('Search Characters').press('Enter');
  await expect(words(page, 'She delivers unsent letters.')).toHaveCount(1);
}

test('from the create button to the chat, and into the search', async ({ page, door, signedIn }) => {
  await signedIn({ user_name: 'Ann' });
  await page.goto('/');
  await page.getByTestId('tab-create').click();
  const create = button(page, 'Create');
  await create.click();
  await expect(words(page, 'Name cannot be empty')).toBeVisible();

  // Without the hold the upload could finish before the progress bar and the disabled button are
  // looked at.
  await door('hold', UPLOAD);
  await addPicture(page);
  await expect(seen(page, 'picture').getByRole('progressbar')).toBeVisible();
  await expect(create).toBeDisabled();
  await door('release', UPLOAD);
  await textbox(page, 'Status').fill('[Dawn] ');
  await fillForm(page, 'Wren');
  await expect(create).toBeEnabled();
  // A real click would take the focus first, and so confirm the tag; a finger does not.
  await create.evaluate(async (element: HTMLElement) => {
    element.click();
    // This lets one microtask pass between the clicks, far too little for a server reply, so the
    // form itself has to ignore the second click.
    await Promise.resolve();
    element.click();
  });

  await expect(seen(page, 'message')).toContainText('[Dawn] A letter for Ann!');
  const sent = await sentTo(door, CREATE);
  // toMatchObject also compares the length of arrays, so this proves that the two clicks made one
  // request. It shows too that the tag still being typed was included.
  expect(sent).toMatchObject([{ tag: ['Letters'], role_avatar: expect.stringMatching(/^role_avatar\//) }]);
  // The request must carry uploaded paths, since blob: and data: addresses belong to the local
  // picture in the browser.
  expect(JSON.stringify(sent)).not.toMatch(/blob:|data:/);
  await button(page, 'OK').click();
  // Formatting in UTC keeps the expected day independent of the time zone of the machine that runs
  // the test.
  const today = new Date().toLocaleDateString('en', { dateStyle: 'medium', timeZone: 'UTC' });
  await expect(words(page, today)).toBeVisible();
  expect(await reported({ page, door }, 'create_char')).toMatchObject([{ charactername: 'Wren' }]);

  await page.goBack();
  await expect(page.getByTestId('tab-create')).toBeVisible();
  await expectFoundOnce(page);
});

test('a failed picture is marked and counts for nothing; a lost reply creates nothing twice', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await page.goto('/ugc');
  await fillForm(page, 'Wren');
  // The failure is used up by the first picture, so the second addPicture below succeeds.
  await door('next', { ...UPLOAD, status: 500 });
  await addPicture(page);
  await expect(seen(page, 'picture').getByRole('img', { name: 'Something went wrong' })).toBeVisible();
  await button(page, 'Create').click();
  // The failed picture is still on the form, yet it does not satisfy the check for an avatar.
  await expect(words(page, 'Avatar cannot be empty')).toBeVisible();

  await addPicture(page);
  await expect(page.getByRole('radio', { name: 'Main picture' })).toBeChecked();
  // The server carries out the request and only the reply is lost. The page has to report a
  // failure although the character already exists, and the next Create must not add another.
  await door('next', { path: CREATE, drop: 'after' });
  await button(page, 'Create').click();
  await expect(words(page, REFUSED)).toBeVisible();
  await expect(textbox(page, 'First Message')).toHaveValue('A letter for {{user}}!');
  // The text changes between the two attempts, so the chat shows whether the repeated request was
  // applied or merely answered with the first result.
  await textbox(page, 'First Message').fill('Two letters!');
  await button(page, 'Create').click();
  await expect(seen(page, 'message')).toContainText('Two letters!');

  // Two pictures were added but one is sent: the failed one is left out of the very first request.
  expect((await sentTo(door, CREATE))[0]!.role_avatar_list).toHaveLength(1);
  await expectFoundOnce(page);
});

test('after lost replies to Create and Save there is one draft, and one character of it', async ({
  page,
  door,
  signedIn,
}) => {
  const SAVE = roleApi('create_update_role_draft');
  await signedIn();
  await page.goto('/profile');
  await page.getByTestId('tab-create').click();
  // The name is misspelt on purpose; correcting it in the draft later shows that the existing
  // character is changed.
  await fillForm(page, 'Wern');
  await addPicture(page);
  await expect(page.getByRole('radio', { name: 'Main picture' })).toBeChecked();
  await door('next', { path: CREATE, drop: 'after' });
  await button(page, 'Create').click();
  await expect(words(page, REFUSED)).toBeVisible();
  await door('next', { path: SAVE, drop: 'after' });
  await button(page, 'Back').click();
  await button(page, 'Save').click();
  // The reply is lost, so the page gives no sign of success. Polling the recorded requests makes
  // sure that the first save has arrived before the clock moves.
  await expect.poll(() => sentTo(door, SAVE)).toHaveLength(1);
  // Time passes between the lost save and its repetition, so the single draft found below does not
  // depend on the two being close together.
  await door('clock', { advance: 120_000 });
  await button(page, 'Save').click();
  await expect(words(page, 'Your edits have been saved.')).toBeVisible();

  const counted = async () => (await userOf(page)).characters;
  await page.goto('/profile');
  // The Create with the lost reply did make the character, so the count is one before the draft is
  // opened.
  await expect.poll(counted).toBe(1);
  await page.goto('/role-drafts');
  await expect(heading(page, 'Drafts (1/30)')).toBeVisible();
  await button(page, 'Wern').click();
  await textbox(page, 'Name').fill('Wren');
  await button(page, 'Create').click();
  await expect(seen(page, 'message')).toBeVisible();
  // Still one: creating from the draft reaches the character made earlier instead of adding a
  // second.
  expect(await counted()).toBe(1);
  await expectFoundOnce(page);
});

test('the first change to a public character is announced, the next one is not', async ({
  page,
  door,
  signedIn,
}) => {
  const roleId = await inEdit({ page, door, signedIn });
  await expect(button(page, 'Drafts')).toBeHidden();
  await textbox(page, 'Name').fill('Renamed');
  await button(page, 'Update').click();
  await expect(words(page, 'Updates to public characters take effect')).toBeVisible();
  // The first press on Update just opens the notice; nothing is sent until it is confirmed.
  expect(await sentTo(door, UPDATE)).toEqual([]);
  await button(page, 'Got it').dblclick();
  // The lookahead rejects an address with showIdCard anywhere after the id: /chat/7 passes,
  // /chat/7?showIdCard=1 does not.
  await expect(page).toHaveURL(new RegExp(`/chat/${roleId}(?!.*showIdCard)`));
  expect(await sentTo(door, UPDATE)).toMatchObject([{ roleId, role_name: 'Renamed' }]);

  await page.goto(`/ugc?id=${roleId}`);
  // Waiting for the stored name ensures that the form has loaded before Update is pressed. This
  // time the press leads straight to the chat.
  await expect(textbox(page, 'Name')).toHaveValue('Renamed');
  await button(page, 'Update').click();
  await expect(page).toHaveURL(/\/chat\//);
});

test('a recommended character changes only after its review', async ({ page, door, signedIn }) => {
  // Kept before the form opens; with it, Update goes to the chat with no notice to confirm.
  await keep(page, { UPDATE_UGC_KEY: 'Y' });
  const roleId = await inEdit({ page, door, signedIn }, { show_recommend: true });
  await expect(words(page, 'Privacy Setting')).toBeHidden();
  await textbox(page, 'Name').fill('Renamed');
  await button(page, 'Update').click();
  await expect(page).toHaveURL(/\/chat\//);

  await page.goto(`/role/${roleId}`);
  // The old name stays visible after the update and gives way once approveRole has run and the
  // page is loaded again.
  await expect(heading(page, 'Character 1')).toBeVisible();
  await door('approveRole', { roleId });
  await page.reload();
  await expect(heading(page, 'Renamed')).toBeVisible();
});

test('a banned user is told so, has no say in who sees a character and gets no ID card', async ({
  page,
  door,
  signedIn,
}) => {
  // The second argument holds fields of the draft and the third fields of the user; the draft
  // keeps its defaults here.
  await inDraft({ page, door, signedIn }, {}, { user_status: 'banned' });
  await expect(words(page, 'permanently banned')).toBeVisible();
  await expect(words(page, 'Privacy Setting')).toBeHidden();
  await button(page, 'Create').click();
  await expect(page).toHaveURL(/\/chat\/(?!.*showIdCard)/);
});

test("somebody else's character does not open", async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto(`/ugc?id=${(await door('sample')).roleId}`);
  await expect(words(page, REFUSED)).toBeVisible();
  await expect(page.getByTestId('tab-create')).toBeVisible();
});

test('the preview shows the greeting as the chat will, runs nothing and opens nothing', async ({
  page,
  door,
  signedIn,
}) => {
  const first_message = 'Hi {{user}}, I am {{char}} <img src=x onerror=alert(1) *a*';
  // In a JavaScript replacement string $& means the matched text. A plain replace would turn this
  // name into "Ann {{user}}", so the greeting shows whether the name is inserted literally.
  await inDraft({ page, door, signedIn }, { first_message, status_bar: '[Rain]' }, { user_name: 'Ann $&' });
  const preview = seen(page, 'preview');
  await button(page, 'Preview').click();
  await expect(preview.getByTestId('greeting')).toHaveText(/^\[Rain\]Hi Ann \$&, I am Draft 1 <img src=x/);
  // The tag has to appear as text, as the line above expects, and must not become an element, or
  // its onerror would run.
  await expect(preview.locator('img[src=x]')).toHaveCount(0);
  await expect(preview.getByRole('button', { name: /^#/ }).first()).toBeDisabled();

  await page.mouse.click(195, 40);
  await button(page, 'Before Message').click();
  await button(page, 'Preview').click();
  // The same status now stands behind the message instead of in front of it.
  await expect(preview.getByTestId('greeting')).toHaveText(/^Hi Ann.*\[Rain\]$/);
});

test('a double tap on a cross takes one away, not the next one too', async ({ page, door, signedIn }) => {
  await inEdit({ page, door, signedIn });
  const count = await seen(page, 'picture').count();
  // After the first click the next picture moves under the pointer, and the second click would hit
  // its cross.
  await button(page, 'Remove picture').first().dblclick();
  await expect(seen(page, 'picture')).toHaveCount(count - 1);

  // The lookahead leaves out the crosses of pictures and NPCs, so what remains are the tags.
  const tags = page.getByRole('button', { name: /^Remove (?!picture|NPC)/ });
  const tagCount = await tags.count();
  await tags.first().dblclick();
  await expect(tags).toHaveCount(tagCount - 1);

  for (const name of ['Ada', 'Ben', 'Cleo']) {
    await page.getByRole('button', { name: /New NPC/ }).click();
    await page.getByPlaceholder('Enter NPC name').last().fill(name);
  }
  await button(page, 'Remove NPC 1').dblclick();
  await expect(page.getByPlaceholder('Enter NPC name')).toHaveCount(2);
  // Ada is gone and Ben has moved up with his own name, so the fields follow their entries and not
  // their positions.
  await expect(page.getByPlaceholder('Enter NPC name').first()).toHaveValue('Ben');
});

test('on a small screen a long tip scrolls between its title and its button', async ({ page, signedIn }) => {
  await signedIn();
  await page.setViewportSize({ width: 320, height: 400 });
  await page.goto('/ugc');
  await button(page, 'More about Status').click();
  await expect(heading(page, 'Status')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Got it')).toBeInViewport({ ratio: 1 });
  // Gives the lower edge of the tip's last words: a box at y 500 with height 20 ends at 520. It is
  // measured anew on each call because scrolling moves it.
  const end = async () => {
    const { y, height } = (await page.getByText('to ensure stable output').boundingBox())!;
    return y + height;
  };
  const { y: top } = (await button(page, 'Got it').boundingBox())!;
  expect(await end()).toBeGreaterThan(top);
  // The wheel acts where the pointer is, so the pointer must be over the tip first.
  await page.mouse.move(160, 180);
  await page.mouse.wheel(0, 1000);
  // The wheel call does not wait for the scrolling to end, hence the poll.
  await expect.poll(end).toBeLessThan(top);
});

test('the editor writes chips at the caret and templates over the text', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/ugc');
  await button(page, 'Enlarge First Message').click();
  await expect(editorField(page)).toBeFocused();
  await page.keyboard.insertText('😀 you');
  // Three steps back select "you", so the next chip replaces the word instead of being added
  // behind it.
  for (let letter = 0; letter < 3; letter++) await page.keyboard.press('Shift+ArrowLeft');
  await button(page, '{{user}}').click();
  await button(page, '*action*').click();
  // The emoji takes two UTF-16 units, the space one and {{user}} eight, which makes 11. The
  // selection starts at 12, just behind the first asterisk, so typing replaces the word "action".
  await expect(editorField(page)).toHaveJSProperty('selectionStart', 12);
  await page.keyboard.type('waves');
  // The counter takes the emoji as one character: 1 + 1 + 8 + 7 for *waves* is 17, while the
  // string's length is 18.
  await expect(seen(page, 'editor')).toContainText('17/2000');
  await button(page, 'Close').click();
  await expect(seen(page, 'editor')).toBeHidden();
  await expect(textbox(page, 'First Message')).toHaveValue('😀 {{user}}*waves*');

  // The caret stays where it was.
  await button(page, 'Enlarge First Message').click();
  await expect(editorField(page)).toBeFocused();
  await button(page, '{{char}}').click();
  // The caret was left behind "waves", so the chip lands inside the closing asterisk.
  await expect(editorField(page)).toHaveValue('😀 {{user}}*waves{{char}}*');
  await button(page, 'Close').click();
  await expect(seen(page, 'editor')).toBeHidden();

  await button(page, 'Enlarge Public Info').click();
  await editorField(page).fill('Gone');
  await button(seen(page, 'editor'), 'Template').click();
  await button(page, 'Apply').first().click();
  // The template replaces the whole text; "Gone" would otherwise stand in front of it.
  await expect(editorField(page)).toHaveValue(/^\[Height\]:/);
  await button(page, 'Close').click();
  await expect(seen(page, 'editor')).toBeHidden();

  await button(page, 'Template').last().click();
  await button(page, 'Apply').last().click();
  await button(page, 'Guide').click();
  await expect(words(page, '[Zodiac Sign]:').first()).toBeAttached();
  await button(page, 'Back').click();
  // The applied template must survive the visit to the guide and the way back.
  await expect(textbox(page, 'Personality')).toHaveValue(/^\[Core Personality\]:/);
  const names = ['expandinput_click', 'template_click', 'detailedtemplate_personality_apply'];
  // Array lengths are compared as well, so one more event under these names would fail the test.
  expect(await reported({ page, door }, ...names)).toMatchObject([
    { source: 'first_message' },
    { source: 'first_message' },
    { source: 'public_info' },
    { source: 'personality' },
    { name: names[2] },
  ]);
});
