/*
 * Follows personas through their whole life: made from a chat or from the list, edited, chosen,
 * deleted, and shielded from other users. Personas come from the form or are seeded through door,
 * and the chat settings tell which one is in use. Failed replies are queued before the press that
 * meets them, and counts of sent requests show that double presses are sent once. The last test
 * leaves the page aside and calls the server directly.
 */
import type { Page } from '@playwright/test';

import { ASK, inChat, prepareChat, rows, send, submit } from '../support/chat-steps';
import { chatApi } from '../support/conversation-steps';
import { storedSession } from '../support/device';
import { expect, test } from '../support/kivotalk';
import { fromSettings } from '../support/sheet-steps';
import { button, choosePicture, sentTo } from '../support/steps';

const CREATE = chatApi('createPersonaApi');
const SELECT = chatApi('selectPersonaApi');

const name = (page: Page) => page.getByRole('textbox', { name: 'Your Name' });
const aboutMe = (page: Page) => page.getByRole('textbox', { name: 'About Me' });
const entry = (page: Page, label: string) => page.getByRole('menuitem', { name: label });

/**
 * Fills just the name and the gender, which is enough for Create to go through; About Me and the
 * avatar are optional.
 */
async function fillIn(page: Page, text: string) {
  await name(page).fill(text);
  await button(page, 'Female').click();
}

const pickAvatar = (page: Page) => choosePicture(page, 'Persona Avatar', 'assets/app/favicon.png');

/**
 * Reads the persona from its button in the chat settings, so the chat must be open with no sheet
 * over it. It closes the settings again, which lets calls follow one another.
 */
async function expectPlaying(page: Page, persona: string) {
  await button(page, 'Chat settings').click();
  await expect(button(page, `Persona: ${persona}`)).toBeVisible();
  await button(page, 'Close').click();
}

test('the first message asks for a persona once, and then goes out', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn }, { personas: 0 });
  // With no persona, submitting opens the persona form in place of an answer.
  await submit(page, 'Hi');
  await fillIn(page, '  Robin ');
  await aboutMe(page).fill('I am tall');
  await button(page, '+ Age').click();
  // The key starts on a new line because text stands before it, and focus returns to the field so
  // that typing can go on.
  await expect(aboutMe(page)).toHaveValue('I am tall\nage: ');
  await expect(aboutMe(page)).toBeFocused();
  await page.getByRole('checkbox', { name: 'Default for all chats' }).click();
  await button(page, 'Create').dblclick();

  await expectPlaying(page, 'Robin');
  await send(page, 'Hi');
  // A fresh chat has one row, so three leave room for a single exchange; the message stopped by
  // the form is not sent a second time.
  await expect(rows(page)).toHaveCount(3);
  // Blanks at both ends are cut before sending: '  Robin ' arrives as 'Robin' and the space after
  // "age:" is dropped. The single entry also proves that the double click created one persona.
  expect(await sentTo(door, CREATE)).toMatchObject([
    { persona_name: 'Robin', persona_gender: 'Female', persona_prompt: 'I am tall\nage:', is_default: true },
  ]);
});

test('typing goes on behind a key that was put in the middle of the text', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/create-persona');
  await aboutMe(page).fill('tall.');
  await page.keyboard.press('ArrowLeft');
  await button(page, '+ Age').click();
  // The caret stood at 4, before the full stop. The inserted line break and "age: " are 6
  // characters, so it now stands at 10 and the full stop stays behind it.
  await expect(aboutMe(page)).toHaveJSProperty('selectionStart', 10);
  await page.keyboard.type('31');
  await expect(aboutMe(page)).toHaveValue('tall\nage: 31.');
});

test('a form that is incomplete, too long or refused keeps what was typed', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await page.goto('/create-persona');
  const refused = async (reason: string) => {
    await button(page, 'Create').click();
    await expect(page.getByText(reason)).toBeVisible();
  };

  // A name made of blanks counts as empty.
  await fillIn(page, '   ');
  await refused('Please fill out all required fields.');
  await name(page).fill('Robin');
  // The final blank counts towards the limit, giving 4001, although blanks at the end are cut when
  // a persona is sent.
  await aboutMe(page).fill(`${'x'.repeat(4000)} `);
  await expect(page.getByText('4001/4000')).toBeVisible();
  await refused('About Me cannot exceed 4000 characters');
  expect(await sentTo(door, CREATE)).toEqual([]);

  // Exactly 4000 is still allowed, so this time the request goes out and the refusal comes from
  // the server.
  await aboutMe(page).fill('x'.repeat(4000));
  // The refusal is queued several times, so a repeated request would meet it as well.
  await door('next', { path: CREATE, code: 500, msg: 'Choose another name.', times: 9 });
  await refused('Choose another name.');
  await expect(aboutMe(page)).toHaveValue('x'.repeat(4000));
});

test('a save waits for the picture, and a failed upload is told', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/persona');
  await button(page, 'Create Persona').first().click();
  await fillIn(page, 'Robin');
  await door('next', { path: '/uploadApi', status: 500 });
  await pickAvatar(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The chosen picture stays visible after the failed upload. Its address holds JPEG data although
  // the file is a PNG, so it is a converted copy.
  await expect(button(page, 'Persona Avatar').locator('img').last()).toHaveAttribute(
    'src',
    /^data:image\/jpeg/,
  );

  await door('hold', { path: '/uploadApi' });
  await pickAvatar(page);
  await expect(button(page, 'Persona Avatar').getByRole('progressbar')).toBeVisible();
  // Create is pressed while the upload is still held; the saved persona appears after the release
  // and carries the uploaded picture.
  await button(page, 'Create').click();
  await door('release', { path: '/uploadApi' });
  await expect(page.getByText('Gender : Female')).toBeVisible();
  await expect(page.locator('img[src*="/persona_avatar/"]')).toBeVisible();
});

test('a persona is edited with all its text, which never stands in the address', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  // The percent signs reveal text that is passed through an address: decoding "% a" throws an
  // error, and %41 would turn into "A".
  const prompt = '100% a%41 secret';
  await door('seed', { kind: 'personas', userId, persona_name: 'Annie', persona_prompt: prompt });
  await page.goto('/persona');
  await expect(page.getByText('Default', { exact: true })).toBeVisible();
  await expect(button(page, 'Done')).toBeHidden();
  await button(page, 'More about Annie').click();
  await expect(entry(page, 'Edit')).toBeVisible();
  // This single default persona can be edited but not deleted; in the chat test below, one of two
  // can be.
  await expect(entry(page, 'Delete')).toBeHidden();
  await entry(page, 'Edit').click();
  await expect(aboutMe(page)).toHaveValue(prompt);
  expect(page.url()).not.toContain('secret');

  // The reload discards what the page had in memory, so the form needs the list again, and that
  // load fails once before the retry.
  await door('next', { path: chatApi('getPersonaListApi'), code: 500 });
  await page.reload();
  await page
    .getByText(/try again/i)
    .last()
    .click();
  await name(page).fill('Anna');
  await button(page, 'Update').click();
  // The form closing shows that the update is through; opening another page earlier could cut the
  // request off.
  await expect(name(page)).toBeHidden();
  await page.goto('/persona');
  await expect(page.getByText('Anna', { exact: true })).toBeVisible();
  await expect(page.getByText(prompt)).toBeVisible();
});

test('a second edit starts from the first, also when the list did not come again', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'personas', userId, persona_name: 'Annie' });
  const edit = async () => {
    await button(page, 'More about Annie').click();
    await entry(page, 'Edit').click();
  };
  await page.goto('/persona');
  await edit();
  await aboutMe(page).fill('A long story');
  await door('next', { path: chatApi('getPersonaListApi'), code: 500 });
  // The wait has to start before the click, or a quick reply could be missed. The list fails to
  // reload here, so the second edit must get the new text from the update itself.
  await Promise.all([
    page.waitForResponse(`**${chatApi('getPersonaListApi')}`),
    button(page, 'Update').click(),
  ]);
  await edit();
  await expect(aboutMe(page)).toHaveValue('A long story');
});

test('without a default the newest persona speaks, and a later one changes no running chat', async ({
  page,
  door,
  signedIn,
}) => {
  const { userId, address } = await prepareChat({ door, signedIn }, { personas: 0 });
  // Seeded after the chat is prepared but before it is opened, and none is a default, so the chat
  // has to pick one by itself.
  await door('seed', { kind: 'personas', userId, count: 2, persona_name: 'Annie', is_default: false });
  await page.goto(address);
  await expect(rows(page)).toHaveCount(1);
  await fromSettings(page, 'Persona');
  await button(page, 'Create Persona').click();
  await fillIn(page, 'Robin');
  await button(page, 'Create').click();
  // Robin is checked without being chosen, as the newest persona.
  await expect(page.getByRole('radio', { name: 'Robin' })).toBeChecked();
  await button(page, 'Back').click();
  await expectPlaying(page, 'Robin');
  await send(page, 'Hi');
  expect(await sentTo(door, ASK)).toHaveLength(1);
  // Zed is newer than Robin, but the chat already has a message, so the reload must not change who
  // speaks.
  await door('seed', { kind: 'personas', userId, persona_name: 'Zed' });
  await page.reload();
  await expectPlaying(page, 'Robin');
});

test('the chat follows the choice, the edit and the deletion of its persona', async ({
  page,
  door,
  signedIn,
}) => {
  await inChat({ page, door, signedIn }, { personas: 2 });
  await fromSettings(page, 'Persona');
  await page.getByRole('radio', { name: 'Annie 2' }).click();
  await door('next', { path: SELECT, code: 500 });
  await button(page, 'Done').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await button(page, 'Done').dblclick();
  await expectPlaying(page, 'Annie 2');
  // One refused choice and one for the double press; a third request would mean that both presses
  // were sent.
  expect(await sentTo(door, SELECT)).toHaveLength(2);

  await fromSettings(page, 'Persona');
  await expect(page.getByRole('radio', { name: 'Annie 2' })).toBeChecked();
  await button(page, 'More about Annie 2').click();
  await entry(page, 'Edit').click();
  await name(page).fill('Robin');
  await button(page, 'Update').click();
  // The choice survives the new name, so it is tied to the persona and not to its label.
  await expect(page.getByRole('radio', { name: 'Robin' })).toBeChecked();
  await button(page, 'Back').click();
  await expectPlaying(page, 'Robin');

  await fromSettings(page, 'Persona');
  await button(page, 'More about Robin').click();
  await entry(page, 'Delete').click();
  await expect(page.getByRole('radio')).toHaveCount(1);
  await button(page, 'Back').click();
  // With the chosen persona deleted, the chat falls back to the one that is left.
  await expectPlaying(page, 'Annie');
});

test("nobody changes or takes another user's persona", async ({ page, door, signedIn }) => {
  const other = await door('user', { email: 'bob@example.com', password: 'a long password' });
  // This persona belongs to the second user, while the calls below carry the token of the
  // signed-in one.
  const [foreign] = await door<{ id: string }[]>('seed', { kind: 'personas', userId: other.id });
  const { convId } = await inChat({ page, door, signedIn });
  const session = await storedSession(page);
  for (const call of ['updatePersonaApi', 'selectPersonaApi', 'deletePersonaApi']) {
    // Posting directly bypasses the page, so the refusal has to come from the server. One body
    // serves all three calls.
    const reply = await page.request.post(chatApi(call), {
      headers: { 'Authorization-Token': session.access_token },
      data: { personaId: foreign!.id, convId, persona_name: 'Mine', persona_gender: 'Male' },
    });
    // The refusal is read from the code in the reply's body; passing call as the message names the
    // endpoint that failed.
    expect(await reply.json(), call).toMatchObject({ code: 10008 });
  }
});
