/*
 * Follows one new account through the whole app, from sign-up to deletion, and then checks
 * separately how forms are repeated after a lost reply. The steps of the long test share one page
 * and one account and build on each other: the character is needed for the chat, the memory for
 * the later replies, and all of them for the final search for traces. A step therefore can't be
 * moved or run alone. The second group is made from a table and gives each form a fresh test of
 * its own.
 */
import type { Page } from '@playwright/test';

import { answerOnboarding, fillSignUp, mailedCode } from '../support/account-steps';
import { answerFirstPopups, fromActionBar, rows, send } from '../support/chat-steps';
import { dialog, openCards, postField } from '../support/community-steps';
import { addPicture, fillForm, roleApi, textbox } from '../support/creation-steps';
import { userOf } from '../support/device';
import { drawButton, revealCard } from '../support/dream-steps';
import { skipNotices, withForums } from '../support/forum-steps';
import { expectHearts } from '../support/hearts-steps';
import { expect, keep, test } from '../support/kivotalk';
import { cards, memoryField } from '../support/memory-steps';
import { fromDrawer } from '../support/profile-steps';
import { button, heading, OFFLINE, REFUSED, seen, sentTo, tab, words } from '../support/steps';

const EMAIL = 'odalys@example.com';
const NAME = 'Quillon';
const MEMORY = 'My sister is called Wilhelmina';
const POST = 'I baked a quince cake today.';
const FORUM = 'Letters from the marsh';

/**
 * Finds the row by a word in the chat, not by the character's name. It works only after the memory
 * step, and while that word still shows in the row.
 */
const chatRow = (page: Page) => page.getByRole('button', { name: /Wilhelmina/ });
const toTab = (page: Page, name: string) => page.getByTestId(`tab-${name}`).click();

/** Presses the arrow until the tabs are there. */
const backToTabs = (page: Page) =>
  expect(async () => {
    // `isVisible` answers at once without waiting, so the whole block is repeated. Each round goes
    // back by one page at most, and the short wait for the tabs lets the next round start soon.
    if (await button(page, 'Back').isVisible()) await button(page, 'Back').click();
    await expect(page.getByTestId('tab-index')).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 30_000 });

test('a new person goes through every feature, and leaves nothing behind', async ({ page, door }) => {
  // All steps count as one test, so they share this limit.
  test.setTimeout(240_000);
  page.setDefaultTimeout(15_000);
  // Filled during all steps and compared with an empty list at the very end, so a failure that no
  // step notices still fails the test.
  const errors: unknown[] = [];
  page.on('pageerror', (error) => errors.push(error));
  // Only failures of the service itself count; refusals with a status in the 400s pass.
  page.on('response', (reply) => reply.status() >= 500 && errors.push(`${reply.status()} ${reply.url()}`));
  // Stored before the first page loads, so that the app finds it when it starts.
  await keep(page, { HAS_SHOW_CHECK_AGE_MODAL: 'Y' });

  await test.step('signs up', async () => {
    await page.goto('/');
    await page.getByText('Continue With Email').click();
    await page.getByTestId('email-switch').click();
    // The code is fetched before the form is filled, since arguments are evaluated first.
    await fillSignUp(page, { code: await mailedCode(page, door, EMAIL), password: 'a long password' });
    await answerOnboarding(page);
    await page.getByText('Start Now').click();
    await page.getByText('Skip').click();
  });

  await test.step('makes a character and chats with it', async () => {
    await toTab(page, 'create');
    await addPicture(page);
    await fillForm(page, NAME);
    await button(page, 'Create').click();
    await answerFirstPopups(page);
    await expect(rows(page)).toContainText('A letter for Odalys!');
    for (const text of ['Hello!', 'Who sent it?', 'Read it to me.', 'How lovely.']) await send(page, text);
  });

  await test.step('writes a memory, which the character then knows', async () => {
    await fromActionBar(page, 'Memory');
    await button(dialog(page), 'Got it').click();
    await button(page, 'Create memory').click();
    await memoryField(page).fill(MEMORY);
    await button(page, 'Done').click();
    await expect(cards(page)).toHaveCount(1);
    await button(page, 'Back').click();
    // The message leaves out the sister's name, so "Wilhelmina" in the reply can only come from
    // the memory.
    await send(page, 'I am meeting my sister for lunch.');
    await expect(rows(page).last()).toContainText('Wilhelmina');
  });

  await test.step('draws a dream', async () => {
    await fromActionBar(page, 'Dream');
    await drawButton(page).click();
    await revealCard(page);
    await expect(page.getByRole('heading', { name: /^Dream of/ })).toBeVisible();
    await button(page, 'Start to Chat').click();
    // The chat that starts from the dream knows the memory too.
    await expect(rows(page).last()).toContainText('Wilhelmina');
  });

  await test.step('posts and gets its answer', async () => {
    await backToTabs(page);
    await toTab(page, 'community');
    await button(page, 'Continue').click();
    await button(page, 'New Post').click();
    await button(dialog(page), 'Got it').click();
    await postField(page).fill(POST);
    await button(page, 'Publish').click();
    // The card must name the character, which happens only when its answer has come. That takes
    // longer than publishing, hence the longer wait.
    await expect(openCards(page).filter({ hasText: POST })).toContainText(NAME, { timeout: 20_000 });
  });

  await test.step('starts a forum with it', async () => {
    await toTab(page, 'chat-history');
    await chatRow(page).click();
    await fromActionBar(page, 'Forum');
    await button(page, 'Create a new forum').click();
    await button(page, 'Customize theme').click();
    await button(dialog(page), 'Got it').click();
    await page.getByPlaceholder('Give your forum a catchy name!').fill(FORUM);
    await button(page, 'Select Roles').click();
    await page.getByRole('checkbox').filter({ hasText: NAME }).check();
    await button(dialog(page), 'Confirm').click();
    await expect(seen(page, 'member')).toContainText(NAME);
    await button(page, 'Create').click();
    await expect(heading(page, FORUM)).toBeVisible();
    // The next step begins with a tab, and the tabs are not on the forum's page.
    await backToTabs(page);
  });

  await test.step('claims the rewards, and the history adds up', async () => {
    await toTab(page, 'profile');
    await fromDrawer(page, 'My Account', 'My Hearts');
    await page.getByText('Reward', { exact: true }).click();
    // Read before the first claim, as the base for the sum below.
    const { messages: before } = await door('user', { email: EMAIL });
    expect(before).toBeLessThan(500);
    for (const task of ['Keep the talk going', 'Share a moment', 'Bring somebody to life']) {
      await button(page, `${task}: Claim`).click();
      // Waits for each claim to be booked before the next one is pressed.
      await expect(button(page, `${task}: Done`)).toBeAttached();
    }
    // The three rewards add 150, so a balance of 400 would have to become 550. The address is
    // passed because this account is the test's own.
    await expectHearts({ page, door }, before + 30 + 20 + 100, EMAIL);
  });

  await test.step('deletes the character, and every tab still works', async () => {
    await backToTabs(page);
    // Looks for "More" inside the character's own entry, as other entries may have one too.
    await button(button(page, NAME), 'More').click();
    await dialog(page).getByText('Delete', { exact: true }).click();
    // The filter picks the dialog that asks for confirmation, not the menu in which "Delete" was
    // pressed just before.
    await button(dialog(page).filter({ hasText: 'Delete character' }), 'Delete').click();
    await expect(button(page, NAME)).toBeHidden();

    // Goes through the tabs twice: first with what the app still holds in memory, then after a
    // reload, when it has to fetch everything again.
    for (const start of [async () => {}, () => page.reload()]) {
      await start();
      for (const [name, content] of [
        ['index', page.getByRole('button', { name: /Corvin Ashdown/ }).first()],
        ['chat-history', chatRow(page)],
        ['community', openCards(page).filter({ hasText: POST })],
        ['profile', tab(page, 'Character (0)')],
        ['create', textbox(page, 'Name')],
      ] as const) {
        await toTab(page, name);
        await expect(content).toBeVisible();
        // Checked after the content is visible, so a message beside otherwise good content is
        // found as well.
        await expect(words(page, OFFLINE).or(words(page, REFUSED))).toHaveCount(0);
      }
      await backToTabs(page);
    }
  });

  await test.step('deletes the account', async () => {
    const { id } = await userOf(page);
    // The picture's address is known only from the request that created the character.
    const [{ role_avatar: picture } = {}] = await sentTo(door, roleApi('create_role'));
    const marks = [id, EMAIL, 'Odalys', NAME, MEMORY, POST, FORUM, picture];
    // Each mark has to be found before the deletion. Otherwise a misspelt mark would make the
    // empty result at the end worthless. The second argument names the mark that failed.
    for (const mark of marks) expect(await door('traces', { of: [mark] }), mark).not.toEqual([]);
    expect(await door('traces', { of: [picture] })).toContain(`file ${picture}`);

    await fromDrawer(page, 'My Account', 'Account Setting');
    await page.getByText('Delete Account').click();
    await page.getByPlaceholder('Your User ID').fill(id);
    await page.getByTestId('delete-account').click();
    await expect(page.getByText('Continue With Google')).toBeVisible();
    // Lets the service run its jobs before the search, so that work left to them is not mistaken
    // for a leftover.
    await door('jobs');
    expect(await door('traces', { of: marks })).toEqual([]);
  });

  expect(errors).toEqual([]);
});

// Each row holds the page, the call that its form makes, and the button that sends it.
for (const [address, create, press] of [
  ['create-persona', '/api/app/chat/createPersonaApi', 'Create'],
  ['memory-post', '/api/app/memory/createMemoryApi', 'Done'],
  ['create-post', '/api/go/post/create_post', 'Publish'],
  ['forum-create', '/api/go/user/create_forum', 'Create'],
  ['forum-note-publish', '/api/go/user/create_forum_post', 'Send'],
] as const)
  test(`after a lost reply, ${address} sends a corrected text as the same form`, async ({
    page,
    door,
    signedIn,
  }) => {
    await skipNotices(page);
    await keep(page, { CREATE_POST_RULE_NOT_SHOW_KEY: 'Y' });
    const { roleId, convId, forumId } = await withForums({ page, door, signedIn });
    // Every page gets the same ids, except that the forum's id goes only to the form sent with
    // "Send". For the others the spread value is `false`, which adds nothing.
    await page.goto(
      `/${address}?${new URLSearchParams({ roleId, convId, ...(press === 'Send' && { forumId }) })}`,
    );
    if (address === 'create-persona') await button(page, 'Female').click();
    // Any sooner, the second press would count as part of a double tap.
    await door('next', { path: create, delay: 500, drop: 'after' });
    await page.getByRole('textbox').first().fill('Frist');
    await button(page, press).click();
    // The alert shows that the first attempt is over, so the second press starts a new one.
    await expect(page.getByRole('alert').first()).toBeVisible();
    await page.getByRole('textbox').first().fill('First');
    await button(page, press).click();
    await expect.poll(() => sentTo(door, create)).toHaveLength(2);
    const [first, second] = await sentTo(door, create);
    // Without this check, two missing ids would be equal and the next line would pass.
    expect(first!.formId).toEqual(expect.any(String));
    // The text has changed but the id has not, so the service can tell that both requests belong
    // to one form.
    expect(second!.formId).toBe(first!.formId);
  });
