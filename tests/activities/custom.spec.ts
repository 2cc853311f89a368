/*
 * Plays through the task pages: fill in a link, a picture or a character, send it, then look at
 * the history or claim the reward. `upload` and `submit` do the common steps, and the requests
 * recorded by the service show what was really sent. `upload` has to finish before `submit`, since
 * a link alone is turned away where a picture is required. Reviews and timeouts are reached by
 * moving a clock, not by waiting.
 */
import type { Page } from '@playwright/test';

import { addPicture, pick } from '../support/activity-steps';
import { addPicture as addPortrait, fillForm } from '../support/creation-steps';
import { expectHearts, onHeartsPage } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, OFFLINE, scrollTo, seen, sentTo, words } from '../support/steps';

const SUBMIT = '/api/app/task/submitApi';
const CONFIG = '/api/app/common/activity-config';
const LINK = 'https://social.example/post/1';

const linkField = (page: Page) => page.getByRole('textbox');

/**
 * Waits for the answer and then for the progress bar to go, because the page still has to take in
 * the address of the picture. The label picks the block on a page with several.
 */
async function upload(page: Page, label?: string) {
  await Promise.all([page.waitForResponse('**/uploadApi*'), addPicture(page, label)]);
  await expect(page.getByRole('progressbar')).toBeHidden();
}

async function submit(page: Page, link: string, toast: string) {
  await linkField(page).fill(link);
  await button(page, 'Submit').click();
  // A toast from an earlier step with the same text may still be standing, so the latest one is
  // checked.
  await expect(words(page, toast).last()).toBeVisible();
}

/**
 * A task's button carries its state in its name, as in 'Share a post: Go'. The same title with
 * 'Claim' or 'Done' therefore tells how far the task has come.
 */
const taskButton = (page: Page, title: string, name: string) => button(page, `${title}: ${name}`);

test('a post needs a picture and a link, counts once, and shows in the history as text', async ({
  page,
  door,
  signedIn,
}) => {
  await onHeartsPage({ page, door, signedIn }, 'reward');
  await taskButton(page, 'Share a post', 'Go').click();
  await button(page, 'How it works').click();
  await expect(words(page, 'Each post counts once.')).toBeVisible();
  await button(page, 'Got it').click();
  await linkField(page).fill('  ');
  await expect(button(page, 'Submit')).toBeDisabled();
  await submit(page, LINK, 'Please add a screenshot first.');
  await upload(page);
  await page.getByRole('checkbox', { name: '100 to 999' }).click();
  await submit(page, ` ${LINK} `, 'Submitted!');
  await expect(linkField(page)).toHaveValue('');
  // After a success the link is emptied and the choice goes back to the first one. The picture
  // stays, as the later submissions in this test go through without another upload.
  await expect(page.getByRole('checkbox', { name: 'under 100' })).toBeChecked();
  expect(await sentTo(door, SUBMIT)).toMatchObject([
    { reward: 300, detail: { link: ` ${LINK} `, screenshot: expect.stringMatching(/^http/) } },
  ]);

  // The same link without the blanks around it still counts as the same post.
  await submit(page, LINK, 'Please do not submit repeatedly');
  await submit(page, 'javascript:alert(1)', 'Please enter the whole link');
  // Markup in a link has to appear as plain text. The history below must still show '&lt;b' letter
  // for letter, which it would not if the text were read as HTML.
  await submit(page, `${LINK}?a=1&lt;b>"><img/src=x/onerror=alert(1)>`, 'Submitted!');
  await button(page, 'Submission history').click();
  // The list has to have exactly two entries, the newest first, so the two refused attempts leave
  // no trace.
  await expect(seen(page, 'submission')).toHaveText([
    /\?a=1&lt;b.*onerror=alert/,
    /post\/1Your choice: 100 to 999Reward: 300 heartsSubmitted: .*Status: In review/,
  ]);
});

test("a tip that the browser's back button left open does not stand on the next task", async ({
  page,
  door,
  signedIn,
}) => {
  await onHeartsPage({ page, door, signedIn }, 'reward');
  await taskButton(page, 'Share a post', 'Go').click();
  await button(page, 'How it works').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // Leaves the page without closing the dialog, which is the case to be tested. 'Got it' would
  // have hidden the problem.
  await page.goBack();
  await taskButton(page, 'Get recommended', 'Go').click();
  // The other task's tip would take the press.
  await button(page, 'How it works').click();
  await expect(words(page, 'Each post counts once.')).toHaveCount(0);
});

test('an approved post is claimed from its notice, at the reward of the choice in any language', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId, email } = await signedIn({ messages: 100 });
  await keep(page, { app_language: 'de' });
  // Puts a made-up reward into the request on its way out. The balance at the end shows whether
  // the service went by this number or by the choice.
  await page.route(`**${SUBMIT}`, (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), reward: 9999 } }),
  );
  await page.goto('/custom-activity?id=share_post');
  await expect(heading(page, 'Beitrag teilen')).toBeVisible();
  await upload(page);
  await page.getByRole('checkbox', { name: 'ab 1.000' }).click();
  await submit(page, LINK, 'Submitted!');
  expect(await sentTo(door, SUBMIT)).toMatchObject([{ reward: 9999, detail: { views: 'ab 1.000' } }]);

  await door('review', { userId });
  await page.evaluate(() => (localStorage.app_language = 'en'));
  await page.goto('/notification');
  await page.getByRole('link', { name: 'View Details' }).click();
  await button(page, 'Claim Reward').click();
  await expect(words(page, 'Reward Claimed')).toBeVisible();
  // The 100 hearts from the start and 800 for the highest choice make 900. Had the sent number
  // counted, it would be 10,099.
  expect((await door('user', { email })).messages).toBe(900);
});

for (const title of ['Join us on Discord', 'Follow us on X'])
  test(`"${title}" is claimed in the reward tab after its review`, async ({ page, door, signedIn }) => {
    const tools = { page, door, signedIn };
    await onHeartsPage(tools, 'reward');
    await taskButton(page, title, 'Go').click();
    await upload(page);
    await submit(page, LINK, 'Submitted!');
    await button(page, 'Back').click();
    await expect(taskButton(page, title, 'Go')).toBeVisible();
    // Just over a minute. Before that the button still says 'Go', although the submission has been
    // sent.
    await door('clock', { advance: 61_000 });
    await taskButton(page, title, 'Claim').click();
    await expect(taskButton(page, title, 'Done')).toBeVisible();
    await expectHearts(tools, 150);
  });

const en = <Value>(value: Value) => ({ en: value });
const CHARACTER = { type: 'charBlock', label1: en('Pick'), label2: en('Make'), btn: en('Send') };

test('a page published after the start opens, leaves out what it cannot show, and sends each picture', async ({
  page,
  door,
  signedIn,
}) => {
  // Mixes blocks that can be shown with ones that cannot: an unknown type, a title in German only
  // and a form whose choices are German only. If both forms were shown, the link field would be
  // found twice and filling it would fail.
  const pageContent = [
    { type: 'videoBlock' },
    { type: 'textBlock', title: { de: 'Regeln' }, content: en('Two pictures, please') },
    { type: 'uploadBlock', key: 'front', label: en('Front') },
    { type: 'uploadBlock', key: 'rear', label: en('Rear') },
    { type: 'postBlock', radio: { de: ['eins'] }, btn: en('Submit') },
    { type: 'postBlock', radio: en(['one']), btn: en('Submit'), toast: { success: en('Thanks') } },
  ];
  // The app starts with a configuration that lacks the page.
  await page.route(`**${CONFIG}`, (route) => route.fulfill({ json: { code: 0, data: {} } }));
  await onHeartsPage({ page, door, signedIn }, 'reward');
  // Has to come before the next route, because it removes every handler for this address. The
  // handler added afterwards fails one request only, so the tap on the offline text succeeds.
  await page.unroute(`**${CONFIG}`);
  await door('activity', { id: 'x', page: { title: en('Just in'), pageContent } });
  await page.route(`**${CONFIG}`, (route) => route.abort(), { times: 1 });
  await taskButton(page, 'Follow us on X', 'Go').click();
  await words(page, OFFLINE).click();
  await expect(heading(page, 'Just in')).toBeVisible();
  await expect(words(page, 'Two pictures, please')).toBeVisible();

  // Collects the address of each uploaded picture in the order of the answers, to compare them
  // with what is submitted.
  const addresses: string[] = [];
  page.on('response', async (reply) => {
    if (reply.url().includes('/uploadApi')) addresses.push((await reply.json()).data.url);
  });
  // 'Front' is filled twice, so its first picture, `addresses[0]`, has to be replaced by
  // `addresses[2]`. The one for 'Rear' in between must stay untouched.
  for (const label of ['Front', 'Rear', 'Front']) await upload(page, label);
  await submit(page, LINK, 'Thanks');
  expect(await sentTo(door, SUBMIT)).toMatchObject([{ detail: { front: addresses[2], rear: addresses[1] } }]);
});

test('a hanging upload frees the page after a minute', async ({ page, signedIn }) => {
  await signedIn();
  // Installed before the page opens, so that the timers of the app run on this clock and can be
  // moved forward.
  await page.clock.install();
  // A handler that does nothing leaves the request without an answer. It applies once, so the
  // upload at the end goes through.
  await page.route('**/uploadApi*', () => {}, { times: 1 });
  await page.goto('/custom-activity?id=share_post');
  await linkField(page).fill(LINK);
  // The request must be on its way before the clock moves, or the minute would pass before the app
  // had begun to count.
  await Promise.all([page.waitForRequest('**/uploadApi*'), addPicture(page)]);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.clock.fastForward(61_000);
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(linkField(page)).toHaveValue(LINK);
  await upload(page);
  await expect(seen(page, 'preview')).toBeVisible();
});

test('an unknown page shows its bar alone', async ({ page, signedIn }) => {
  await signedIn();
  // 'constructor' exists on every plain object in JavaScript, so a bare look-up by id would find
  // something. It has to be treated like any other unknown id, with the title taken from the
  // address.
  await page.goto('/custom-activity?id=constructor&from=activity&title=Gone');
  await expect(heading(page, 'Gone')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(words(page, OFFLINE)).toBeHidden();
});

test('a character is searched for and sent in, and the history has pages', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  await keep(page, { CUSTOM_ACTIVITY_SUBMIT_KEY: 'Y' });
  await door('seed', { kind: 'characters', userId, count: 12 });
  await door('seed', { kind: 'submissions', userId, count: 14 });
  await page.goto('/custom-activity?id=recommend_character');
  await button(page, 'Choose a character').click();
  // 'ter 2' is part of 'Character 2' but not of 'Character 12', where a 1 follows the blank.
  // Exactly one of the twelve is left.
  await page.getByPlaceholder('Search your characters').fill('ter 2');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await pick(page, 'Character 2');
  await button(page, 'Submit').click();
  await expect(button(page, 'Choose a character')).toBeVisible();
  await button(page, 'Submission history').click();
  // The fourteen seeded submissions do not appear here, so the history is limited to the task it
  // was opened from.
  await expect(seen(page, 'submission')).toHaveText([/^Character 2/]);

  await page.goto('/submission?taskType=share_post');
  // The end of the pattern keeps 'posts/10' to 'posts/14' from matching. The entry has to be
  // scrolled to, through the further pages of the list.
  await scrollTo(page, words(page, /posts\/1$/));
});

test('a new character is chosen only in the block that opened the form', async ({ page, door, signedIn }) => {
  await signedIn();
  await door('activity', { id: 'twins', page: { pageContent: [CHARACTER, CHARACTER] } });
  await page.goto('/custom-activity?id=twins');
  // The two blocks are identical, so only their position tells them apart.
  const [first, second] = [0, 1].map((index) => seen(page, 'character-block').nth(index));
  // Opens the form from the first block and leaves it without creating anything. The first block
  // must not go on waiting, or it would take the character made for the second.
  await button(first!, 'Make').click();
  await expect(page).toHaveURL(/\/ugc\?isBack=true/);
  await button(page, 'Back').click();
  await button(second!, 'Make').click();
  await addPortrait(page);
  await fillForm(page, 'Nova');
  await button(page, 'Create').click();
  await expect(second!).toContainText('Nova');
  await expect(button(first!, 'Make')).toBeVisible();
});
