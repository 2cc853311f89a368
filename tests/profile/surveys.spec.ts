/*
 * Fills in the report, feedback and questionnaire forms in a browser and compares what the service
 * has stored with what was entered. A test first arranges the service's answer through `door`
 * (refuse the next request, or hold a reply), then presses Submit, then reads the stored answers
 * with `arrived`. That order matters, because a refusal queued after the press would miss its
 * request. Comparing the full list also shows that a refused or doubled press left no extra row.
 */
import { readFileSync } from 'node:fs';

import { inChat, rows } from '../support/chat-steps';
import { expect, test, type Door } from '../support/kivotalk';
import { attach, fromDrawer, onProfile, TRY_LATER } from '../support/profile-steps';
import { fromSettings } from '../support/sheet-steps';
import { button, heading, OFFLINE, sentTo, words } from '../support/steps';

const SUBMIT = '/api/app/role/submitSurveyApi';
const INCOMPLETE = 'Please fill out all required fields.';

/**
 * Drops the other columns of a stored survey, so a comparison covers the answers and the number of
 * surveys, but not their type.
 */
const arrived = async (door: Door) =>
  (await door<{ content: Record<string, unknown> }[]>('surveys')).map(({ content }) => content);

test('a report keeps its answers until it has arrived', async ({ page, door, signedIn }) => {
  const { roleId } = await inChat({ page, door, signedIn });
  await fromSettings(page, 'Report');
  await button(page, 'Something else').click();
  await button(page, 'Submit').click();
  await expect(page.getByText(INCOMPLETE)).toBeVisible();
  await page.getByRole('checkbox', { name: 'Greeting' }).click();
  await page.getByPlaceholder('Enter more details').fill(' See the first line. ');
  await button(page, 'Back').click();
  await button(page, 'Child safety').click();

  // One refusal is queued, so the first complete Submit gets code 1 and the second goes through.
  // Nothing is filled in between the two, so the page itself must have kept the answers.
  await door('next', { path: SUBMIT, code: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByText(TRY_LATER)).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page).toHaveURL(/\/chat\//);
  // The outer spaces of the details survive, and the problem is the one chosen last, after going
  // back from "Something else". A single row means that the refused attempt stored nothing.
  expect(await arrived(door)).toEqual([
    { roleId, content: ' See the first line. ', problem: 'Child safety', surface: 'Greeting' },
  ]);
});

test.describe('on a French device', () => {
  test.use({ locale: 'fr-FR' });

  test('a report sends codes, not labels, and asks for its surface in English', async ({
    page,
    door,
    signedIn,
  }) => {
    await signedIn();
    await page.goto('/report');
    await button(page, 'Sécurité des enfants').click();
    await button(page, 'Envoyer').click();
    // The message is awaited in English although the buttons around it are French.
    await expect(page.getByText(INCOMPLETE)).toBeVisible();
    await page.getByRole('checkbox', { name: 'Autres' }).click();
    await button(page, 'Envoyer').click();
    // Opened by its address, it has no character and nothing to go back to.
    await expect(page.getByTestId('tab-index')).toBeVisible();
    // "Sécurité des enfants" and "Autres" were pressed, yet their English codes arrive. Details
    // left blank do not stop the report; they are sent as an empty string.
    expect(await arrived(door)).toEqual([{ content: '', problem: 'Child safety', surface: 'Others' }]);
  });
});

test('the late reply to a report leaves the chat open', async ({ page, door, signedIn }) => {
  await inChat({ page, door, signedIn });
  await fromSettings(page, 'Report');
  await button(page, 'Something else').click();
  await page.getByRole('checkbox', { name: 'Image' }).click();
  await door('hold', { path: SUBMIT });
  await button(page, 'Submit').click();
  // The row appears while the reply is still held, which proves that the request arrived before
  // the page is left.
  await expect.poll(() => arrived(door)).toHaveLength(1);
  await page.goBack();
  // The wait for the response starts before the release; the other way round, the reply could pass
  // unnoticed.
  await Promise.all([page.waitForResponse(`**${SUBMIT}`), door('release', { path: SUBMIT })]);
  // The chat is already open here, so without a pause the address check would pass at once, before
  // a wrong navigation had time to happen.
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/\/chat\//);
  await expect(rows(page).last()).toBeVisible();
});

test('a report needs no sign-in', async ({ request, door }) => {
  const send = async (type: string, content: string) =>
    (await (await request.post(SUBMIT, { data: { type, content } })).json()).code;
  // "[]" is valid JSON but not a set of named answers. "toString" is a name that plain objects
  // inherit, so a careless lookup of the type would find it.
  expect([await send('report', '{"a":1}'), await send('report', '[]'), await send('toString', '{}')]).toEqual(
    [0, 400, 400],
  );
  expect(await arrived(door)).toEqual([{ a: 1 }]);
});

test('a feedback survives a failed upload, and returns to the one set of tabs', async ({
  page,
  door,
  signedIn,
}) => {
  await onProfile({ page, door, signedIn });
  await fromDrawer(page, 'Contact Us', 'Feedback');
  await button(page, '🐛Bugs').click();
  await page.getByPlaceholder('Enter your feedback').fill('The moon is upside down.');
  await page.getByRole('checkbox', { name: 'Yes' }).click();
  await button(page, 'Submit').click();
  await expect(page.getByText(INCOMPLETE)).toBeVisible();
  await page.getByPlaceholder('How can we contact').fill('ann#1');
  await page.getByRole('checkbox', { name: 'No' }).click();
  for (const sample of ['akira.jpg', 'amara.jpg', 'aria.jpg']) await attach(page, sample);
  // Counting starts at 0, so this removes the second picture, amara.jpg, and leaves akira and aria
  // in their order.
  await button(page, 'Remove picture').nth(1).click();

  // The upload is what fails here, so no survey may be stored yet, and the form must keep both its
  // text and its pictures.
  await door('next', { path: '/uploadApi', status: 500 });
  await button(page, 'Submit').click();
  await expect(page.getByText(TRY_LATER)).toBeVisible();
  await expect(words(page, /\.jpg$/)).toHaveText(['akira.jpg', 'aria.jpg']);
  expect(await arrived(door)).toEqual([]);

  // The double click must still produce one survey, which the comparison of the full list below
  // confirms.
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Feedback')).toBeHidden();
  await expect(page.getByTestId('tab-index')).toHaveCount(1);
  // Only the start of a stored picture's path can be foretold, so the pictures themselves are
  // compared by content further down.
  const stored = expect.stringMatching(/^attachment\//);
  expect(await arrived(door)).toEqual([
    {
      reason: 'The moon is upside down.',
      contact: 'ann#1',
      feedback: 'no',
      tag: 'bugs',
      attachmentUrl: [stored, stored],
    },
  ]);
  const [{ content }] = (await sentTo(door, SUBMIT)) as [{ content: string }];
  const pictures = (JSON.parse(content).attachmentUrl as string[]).map(async (url) =>
    (await page.request.get(url)).body(),
  );
  expect(await Promise.all(pictures)).toEqual(
    ['akira.jpg', 'aria.jpg'].map((name) => readFileSync(`service/sample/pictures/${name}`)),
  );
});

test('the questionnaire is answered once and earns its reward', async ({ page, door, signedIn }) => {
  await signedIn();
  const tick = (name: string) => page.getByRole('checkbox', { name });
  const fillIn = async () => {
    await page.getByRole('radio', { name: '4' }).click();
    await tick('Everyday talk').click();
    await tick('Long stories').click();
    // The option "Others" can match in more than one question; the last one belongs to the text
    // field filled next, whose text is stored in place of the label.
    await tick('Others').last().click();
    await page.getByPlaceholder('Please specify').fill('A podcast');
    await button(page, 'Please select').click();
    // Confirming without choosing takes the option the picker opens on, stored below as "Every
    // day".
    await page.getByText('Confirm').click();
    await button(page, 'Submit').click();
  };
  await door('next', { path: '/api/app/common/get-form', code: 1 });
  await page.goto('/form');
  await expect(page.getByText(OFFLINE)).toBeVisible();
  // The refused load left no questions on the page; this press brings them, and the next one tests
  // an empty form.
  await button(page, 'Submit').click();
  await expect(page.getByText('How did you find us?')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByText(INCOMPLETE)).toBeVisible();
  await fillIn();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  expect(await arrived(door)).toEqual([
    {
      recommend: '4',
      enjoys: 'Everyday talk,Long stories',
      found_by: 'A podcast',
      visits: 'Every day',
      edition: '1',
    },
  ]);

  await page.goto('/messages?type=reward');
  await expect(button(page, 'Tell us what you think: Claim')).toBeAttached();
  // The form can be opened and filled in a second time; the refusal comes only after Submit.
  await page.goto('/form');
  await fillIn();
  await expect(page.getByText('You have already answered')).toBeVisible();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});
