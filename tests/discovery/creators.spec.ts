/*
 * Visits other creators, the user's own page and the list of followed creators, and checks that
 * following and blocking agree with what the service was told. `makeCreator` prepares somebody to
 * visit, and `door` refuses or holds a call so that the state in between can be seen. A refusal is
 * queued before the tap it is meant for, and a held path is released before the steps that need
 * its answer. Recorded calls add up within a test, so the expected lists also contain the refused
 * ones.
 */
import type { Page } from '@playwright/test';

import { sampleCreators } from '../../service/sample/creators';
import { FIRST, FOLLOW, pullDown } from '../support/home-steps';
import { expect, test, type Door } from '../support/kivotalk';
import { OFFLINE, REFUSED, button, heading, reported, scrollTo, sentTo, tab, words } from '../support/steps';

const BLOCK = '/api/app/user/blockUser';
const PROFILE = '/api/app/user/getUserProfileInfoApi';
const FOLLOWED = '/api/go/user/get_followed_creator_list';

/**
 * Oldest first and counted from the start of the test, refused calls included.
 */
const actions = async (door: Door) => (await sentTo(door, FOLLOW)).map((body) => body.action);

/** Somebody else, with five followers and one character, "Quokka". */
async function makeCreator(door: Door, fields = {}) {
  // `fields` is spread last, so a caller can replace the defaults as well as add a status.
  const { id } = await door('user', { email: 'maker@example.com', outside_followers: 5, ...fields });
  await door('seed', { kind: 'characters', userId: id, role_name: 'Quokka', message_num: 99_000_000 });
  return id;
}

async function block(page: Page, answer: string) {
  await button(page, 'More').click();
  await page.getByRole('menuitem', { name: 'Block' }).click();
  await button(page, answer).click();
  // Waits until the dialog is gone, so that the next call of `block` starts from the bare page.
  await expect(heading(page, 'Block This User?')).toBeHidden();
}

test('following shows at once, ends on the last wish and is taken back when refused', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  const uid = await makeCreator(door);
  await page.goto(`/user/${uid}?source=popular`);
  await door('next', { path: FOLLOW, code: 500 });
  await button(page, 'Follow').click();
  await expect(page.getByText(REFUSED)).toBeVisible();
  // The count falls back to 5 once the call is refused, which also gives the next step a known
  // start.
  await expect(page.getByText('5 Followers')).toBeVisible();

  await door('hold', { path: FOLLOW });
  await button(page, 'Follow').click();
  await expect(page.getByText('6 Followers')).toBeVisible();
  await button(page, 'UnFollow').click();
  await expect(page.getByText('5 Followers')).toBeVisible();
  // The first 'follow' is the refused one and the second is on hold. The 'unfollow' is already
  // shown on the page but not sent, so it cannot overtake the call before it.
  await expect.poll(() => actions(door)).toEqual(['follow', 'follow']);
  await door('release', { path: FOLLOW });
  await expect.poll(() => actions(door)).toEqual(['follow', 'follow', 'unfollow']);

  // Three events are enough: the later taps on the same button may add more of `creator_follow`.
  expect(
    (await reported({ page, door }, 'creatorpage_entry', 'creator_view', 'creator_follow')).slice(0, 3),
  ).toMatchObject([
    { name: 'creatorpage_entry', source: 'popular' },
    { name: 'creator_view', creatorid: uid, isSelf: 'N' },
    { name: 'creator_follow', creatorid: uid, action: 'follow', source: 'creatorpage' },
  ]);
});

test('"Try again" loads the creator as well as the characters', async ({ page, door, signedIn }) => {
  await signedIn();
  const uid = await makeCreator(door);
  // The pattern stops the calls under `/api/` while the page itself still loads. It has to be
  // lifted before the tap, or the second try would fail too.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto(`/user/${uid}`);
  await expect(page.getByText(OFFLINE)).toBeVisible();
  await page.unrouteAll();
  await page.getByText(OFFLINE).click();
  await expect(page.getByText('5 Followers')).toBeVisible();
  await button(page, 'Quokka').click();
  await expect.poll(() => reported({ page, door }, 'role_detail')).toMatchObject([{ source: '' }]);
});

test("a blocked creator's characters are gone from every list", async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  const uid = await makeCreator(door);
  await page.goto(`/user/${uid}`);
  await block(page, 'Cancel');
  await door('next', { path: BLOCK, code: 500 });
  await block(page, 'Yes');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await block(page, 'Yes');
  // Three rounds of the dialog but two calls: 'Cancel' sends nothing, the refused 'Yes' and the
  // accepted one send the same body.
  await expect
    .poll(() => sentTo(door, BLOCK))
    .toEqual(Array(2).fill({ userId, blockUserId: uid, action: 'block' }));
  // A block leaves the cards that are already on the page. They go when the list is read again.
  await expect(button(page, 'Quokka')).toBeVisible();
  await pullDown(page);
  await expect(button(page, 'Quokka')).toBeHidden();

  await page.goto('/');
  await expect(button(page, FIRST)).toBeVisible();
  await tab(page, 'Popular').click();
  // The ranking must have rows before 'Quokka' is counted, as an empty list would pass as well.
  await expect(page.getByTestId('rank-row').first()).toBeVisible();
  await expect(page.getByText('Quokka')).toHaveCount(0);
  await button(page, 'Search Characters').click();
  await page.getByPlaceholder('Search Characters').fill('Quokka');
  await page.keyboard.press('Enter');
  await expect(button(page, 'Create One')).toBeVisible();
});

for (const { status, isBanned } of [
  { status: 'banned', isBanned: true },
  { status: 'deleted', isBanned: false },
  { status: 'unreachable', isBanned: false },
])
  test(`a creator who is ${status} can be neither followed nor blocked`, async ({ page, door, signedIn }) => {
    await signedIn();
    const uid = await makeCreator(door, status === 'unreachable' ? {} : { user_status: status });
    // 'unreachable' is no status of a user but a failing profile call. It is refused up to nine
    // times, so that a repeated attempt does not succeed halfway through the test.
    if (status === 'unreachable') await door('next', { path: PROFILE, code: 500, times: 9 });
    await page.goto(`/user/${uid}`);
    await expect(page.getByText(`${status === 'unreachable' ? 0 : 5} Followers`)).toBeVisible();
    // With `visible: false` this asserts the opposite, so one line covers all three cases.
    await expect(words(page, OFFLINE)).toBeVisible({ visible: status === 'unreachable' });
    await expect(button(page, 'Quokka')).toBeVisible({ visible: status === 'deleted' });
    await expect(page.getByText('permanently banned')).toBeVisible({ visible: isBanned });
    await expect(button(page, 'Follow')).toBeDisabled();
    await expect(button(page, 'More')).toBeHidden();
  });

for (const lines of [3, 4])
  test(`the own page has neither button; its introduction of ${lines} lines`, async ({ page, signedIn }) => {
    const { id } = await signedIn({ user_intro: Array(lines).fill('A line').join('\n') });
    await page.goto(`/user/${id}`);
    await expect(page.getByText('A line').first()).toBeVisible();
    // A pattern matches part of a name, so 'UnFollow' would be found too.
    await expect(page.getByRole('button', { name: /Follow|More/ })).toHaveCount(0);
    // Opens and closes the text again, so that the check below finds 'Show' in both senses: back
    // after 'Hide' for four lines, and absent for three.
    if (lines === 4) {
      await button(page, 'Show').click();
      await button(page, 'Hide').click();
    }
    await expect(button(page, 'Show')).toBeVisible({ visible: lines === 4 });
  });

test('the followed creators come ten at a time, and a picture leads to its creator', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  await page.goto('/follow');
  await expect(page.getByText('No content yet. Go follow more creators!')).toBeVisible();
  await door('seed', { kind: 'follows', userId, count: 23 });
  await pullDown(page);
  const { id, user_name } = sampleCreators[0]!;
  await scrollTo(page, button(page, user_name));
  // The first 1 is the empty list and the second the pull-down. The 23 creators fill pages of 10,
  // 10 and 3, and page 4 is asked for before the list ends.
  await expect
    .poll(() => sentTo(door, FOLLOWED))
    .toEqual([1, 1, 2, 3, 4].map((number) => ({ page: number, pageSize: 10, userId })));
  await button(page, user_name).click();
  await expect(page).toHaveURL(`/user/${id}?source=following_page`);
});

test('a row waits for its one call, keeps its state when refused and stays when unfollowed', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'follows', userId });
  await page.goto('/follow');
  const unfollow = page.getByRole('button', { name: 'UnFollow' });
  await door('next', { path: FOLLOW, code: 500 });
  await unfollow.click();
  await expect(page.getByText(REFUSED)).toBeVisible();

  await door('hold', { path: FOLLOW });
  // The second tap falls while the first call is on hold and must not send another.
  await unfollow.dblclick();
  await expect(unfollow.getByRole('progressbar')).toBeVisible();
  await door('release', { path: FOLLOW });
  await button(page, 'Follow').click();
  await expect(unfollow).toBeVisible();
  expect(await actions(door)).toEqual(['unfollow', 'unfollow', 'follow']);
  // Taps are reported even where no call follows: one refused, two in the double tap and one
  // 'Follow' make four events against three calls.
  expect(await reported({ page, door }, 'following_foru_click')).toHaveLength(4);
});
