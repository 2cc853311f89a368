/*
 * Exercises the profile tab: its grids of created and collected characters, the card menu, the
 * plan card and the drawer. `onProfile` opens the tab for a user with the given characters, drafts
 * or plan; `door` then makes chosen requests fail or wait and tells which requests and events
 * reached the service. Seeded characters are numbered from the oldest, so `card(page, 1)` marks
 * the end of the grid and the highest number its start. The tests check counts as well as visible
 * cards, since a lost page or a doubled request may not show on the screen.
 */
import type { Page } from '@playwright/test';

import { addPicture, fillForm, textbox } from '../support/creation-steps';
import { pagesAsked } from '../support/home-steps';
import { expect, test } from '../support/kivotalk';
import { drawer, fromDrawer, onProfile, TRY_LATER } from '../support/profile-steps';
import {
  button,
  drag,
  OFFLINE,
  reported,
  scrollUntil,
  seen,
  sentTo,
  signInWithPassword,
  tab,
} from '../support/steps';

const CARDS = '/api/app/user/getUserProfileRoleCardListApi';
const DELETE = '/api/go/role/delete_role';
const ROLE = '/api/go/role/get_role_info';

const card = (page: Page, number: number) => button(page, `Character ${number}`);

/**
 * The entry is matched exactly because a loose match for "Delete" would also find longer texts
 * such as "Delete character".
 */
async function fromCardMenu(page: Page, number: number, entry: string) {
  await button(card(page, number), 'More').click();
  await page.getByRole('dialog').getByText(entry, { exact: true }).click();
}

/** Scrolls to the oldest character; gives the names of all that went by. */
async function scrollToEnd(page: Page) {
  // Names are gathered at every step, since a card that has scrolled away may have left the page.
  // A set counts a card once even if it is seen several times.
  const names = new Set<string>();
  await scrollUntil(
    page,
    async () => {
      for (const name of await page.getByText(/^Character \d+$/).allTextContents()) names.add(name);
      // A refused page shows this text, and clicking it asks again. The event is dispatched
      // directly, so the click itself neither scrolls the list nor waits for it to come to rest.
      if (await page.getByText(OFFLINE).isVisible()) await page.getByText(OFFLINE).dispatchEvent('click');
      // The short limit lets a failed look end quickly; the default wait would be spent again at
      // each step of a long grid.
      await expect(card(page, 1)).toBeInViewport({ timeout: 100 });
    },
    400,
  );
  return names;
}

test('the created grid pages on after a refused page, and keeps its cards after a refused reload', async ({
  page,
  door,
  signedIn,
}) => {
  await onProfile({ page, door, signedIn }, { characters: 25, drafts: 2, favourites: 3 });
  await expect(tab(page, 'Character (25)')).toBeVisible();
  await expect(page.getByText(/Draft/).first()).toBeInViewport();

  await door('next', { path: CARDS, code: 1 });
  // The new number of hearts is the sign that the pull really reloaded the tab. Without it, the
  // cards could still be there simply because nothing had happened.
  await door('user', { email: 'ann@example.com', messages: 77 });
  await drag(page, [195, 420], [0, 200]);
  await expect(button(page, 'My Hearts 77')).toBeVisible();
  await expect(card(page, 25)).toBeInViewport();

  // This refusal meets a later page of the grid. Reaching 25 different names shows that asking
  // again neither skipped nor lost a page.
  await door('next', { path: CARDS, code: 1 });
  expect((await scrollToEnd(page)).size).toBe(25);
  // The hidden grid has asked for its first page only, and has reported nothing.
  expect((await sentTo(door, CARDS)).filter(({ type }) => type === 'role-collected')).toHaveLength(1);
  expect(await reported({ page, door }, 'character_view')).toEqual([]);
});

test('the first draft and the first character stand in the grid at once', async ({
  page,
  door,
  signedIn,
}) => {
  await onProfile({ page, door, signedIn });
  await expect(page.getByText('No Character Here.')).toBeVisible();
  await page.getByTestId('tab-create').click();
  await textbox(page, 'Name').fill('Wren');
  // Leaving the form through "Drafts" and confirming keeps the unfinished character. No pull or
  // new visit follows, so the tab has to show the first draft by itself in place of the empty
  // notice.
  await button(page, 'Drafts').click();
  await button(page, 'Yes').click();
  await expect(button(page, 'Drafts')).toBeInViewport();

  await page.getByTestId('tab-create').click();
  await addPicture(page);
  await fillForm(page, 'Wren');
  await button(page, 'Create').click();
  await expect(seen(page, 'message')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, 'Wren')).toBeInViewport();
});

test('a character goes only when the service has deleted it', async ({ page, door, signedIn }) => {
  await onProfile({ page, door, signedIn }, { characters: 23 });
  await door('next', { path: DELETE, code: 1 });
  await fromCardMenu(page, 23, 'Delete');
  await button(page.getByRole('dialog').filter({ hasText: 'Delete character' }), 'Delete').click();
  await expect(page.getByText(TRY_LATER).first()).toBeVisible();
  await expect(tab(page, 'Character (23)')).toBeVisible();

  await fromCardMenu(page, 23, 'Delete');
  // The double click must send one request. Together with the refused attempt above that makes
  // two; a third would mean the second click was also sent.
  await button(page.getByRole('dialog').filter({ hasText: 'Delete character' }), 'Delete').dblclick();
  await expect(tab(page, 'Character (22)')).toBeVisible();
  await expect(card(page, 23)).toBeHidden();
  expect(await sentTo(door, DELETE)).toHaveLength(2);
  // The row that moved up into the first page is not skipped.
  expect((await scrollToEnd(page)).size).toBe(22);
  // Asking for page 2 shows that the 22 names did not all come with the first page, so the shift
  // of rows was really put to the test.
  expect(await pagesAsked(door, CARDS)).toContain(2);
});

test('a card is shared without its full record, and opens its chat', async ({ page, door, signedIn }) => {
  await onProfile({ page, door, signedIn }, { characters: 1, personas: 1 });
  // The full record is refused, so the name in the share dialog and in the event can only come
  // from the card.
  await door('next', { path: ROLE, code: 1 });
  await fromCardMenu(page, 1, 'Share');
  await expect(page.getByRole('dialog').getByText('Character 1')).toBeVisible();
  expect(await reported({ page, door }, 'my_idcard_share')).toMatchObject([{ charactername: 'Character 1' }]);
  await button(page, 'Close').click();

  // A record that comes after the tab was left opens nothing.
  await door('hold', { path: ROLE });
  await fromCardMenu(page, 1, 'Share');
  await button(page, 'Notifications').click();
  await Promise.all([page.waitForResponse(`**${ROLE}`), door('release', { path: ROLE })]);
  await button(page, 'Back').click();
  // A share dialog opened by the late record would lie over the grid and get in the way of this
  // click.
  await card(page, 1).click();
  await expect(page).toHaveURL(/\/chat\//);
});

test('"See All" leads to the collected grid; the next sign-in starts on the created one', async ({
  page,
  door,
  signedIn,
}) => {
  // Email and password are kept because the same account signs in again after logging out.
  const { id: userId, email, password } = await signedIn();
  const [name] = await door<string[]>('seed', { kind: 'favourites', userId, count: 3 });
  await page.goto('/chat-history');
  await page.getByText('See All').click();
  await expect(button(page, name!).last()).toBeInViewport();
  await expect.poll(() => reported({ page, door }, 'character_view')).not.toEqual([]);
  await tab(page, 'Collection').click();
  // Exactly one event is expected: pressing the tab is reported, while arriving through "See All"
  // is not.
  expect(await reported({ page, door }, 'favorchar_click')).toHaveLength(1);
  await button(page, name!).last().click();
  await expect(page).toHaveURL(/\/role\/.*source=role-collected/);
  await button(page, 'Back').click();

  await fromDrawer(page, 'Log Out');
  await page.getByText('Continue With Email').click();
  await signInWithPassword(page, email, password);
  await expect(tab(page, 'Profile')).toBeVisible();
  // The configured rows outlast a failed reload as well.
  await door('next', { path: '/api/app/common/app-config', code: 1 });
  await tab(page, 'Profile').click();
  // This user has three favourites and no characters of their own, so the empty notice proves that
  // the created grid is in front and the collected one, chosen before logging out, is not.
  await expect(page.getByText('No Character Here.')).toBeInViewport();
  await fromDrawer(page);
  await expect(button(drawer(page), 'What is new')).toBeVisible();
});

/**
 * Written as rgb() because the check reads the computed style, which the browser gives in that
 * form.
 */
const GROUNDS = { standard: 'rgb(206, 227, 248)', pro: 'rgb(249, 228, 249)', ultra: 'rgb(239, 223, 190)' };

for (const plan of ['none', 'standard', 'pro', 'ultra'] as const)
  test(`the plan "${plan}" leads to the hearts page`, async ({ page, door, signedIn }) => {
    await onProfile({ page, door, signedIn }, {}, { meal_status: plan, messages: 250 });
    if (plan === 'none') await button(page, 'My Hearts 250').click();
    else {
      // The plan's name and the count stand in separate elements, and their texts are joined
      // without a space: "pro250 hearts left".
      await expect(seen(page, 'plan-card')).toContainText(`${plan}250 hearts left`);
      await expect(seen(page, 'plan-card').locator('svg')).toHaveCount(plan === 'ultra' ? 0 : 1);
      await expect(seen(page, 'plan-card')).toHaveCSS('background-color', GROUNDS[plan]);
      await seen(page, 'plan-card').click();
    }
    await expect(page).toHaveURL(/\/messages\?from=profile&source=profile$/);
    // Only the hearts button reports this event. The plan card leads to the same address without
    // it.
    expect(await reported({ page, door }, 'myheart_click')).toHaveLength(plan === 'none' ? 1 : 0);
  });

test('every row of the drawer opens its page and closes the drawer', async ({ page, door, signedIn }) => {
  // Triples the time limit, since the drawer is opened eleven times with a page load after most of
  // them.
  test.slow();
  await onProfile({ page, door, signedIn });
  // The labels to press in the drawer, in order, with the end of the address they lead to. The
  // closing `$` makes an extra parameter fail, and `source` tells this way to the hearts from the
  // one on the tab.
  const ways: [string[], RegExp][] = [
    [['My Account', 'Edit Profile'], /\/edit-profile$/],
    [['My Account', 'Account Setting'], /\/settings$/],
    [['My Account', 'My Hearts'], /\/messages\?from=profile&source=setting_mymessages$/],
    [['My Account', 'Persona'], /\/persona$/],
    [['Contact Us', 'FAQ'], /\/faq-lists$/],
    [['Contact Us', 'Feedback'], /\/survey$/],
    [['Tasks and Achievements'], /\/messages\?type=reward&source=setting_task&from=Setting$/],
    [['User Agreements', 'Privacy Policy'], /\/policy$/],
    [['User Agreements', 'Terms And Conditions'], /\/service$/],
    [['Language'], /\/language-setting$/],
  ];
  for (const [rows, address] of ways) {
    await fromDrawer(page, ...rows);
    await expect(page).toHaveURL(address);
    await expect(drawer(page)).toBeHidden();
    // Going back puts the tab in front again for the next row. The drawer is checked before this,
    // while the opened page is still showing.
    await page.goBack();
  }
  await fromDrawer(page, 'What is new');
  // The topic "new & next" must arrive encoded; a bare "&" would end it and begin another
  // parameter.
  await expect(page.locator('iframe')).toHaveAttribute(
    'title',
    /\/en\/news\?from=settings&topic=new%20%26%20next$/,
  );
  expect(await reported({ page, door }, 'persona_click', 'FAQ_click', 'what is new_click')).toHaveLength(3);
});
