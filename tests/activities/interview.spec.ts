/*
 * Drives the interview page in a real browser and checks it against the service behind it, which
 * `door` can question and disturb. A test signs in through `atInterview` with some number of
 * candidates, then works the page with `choose`, `viewAndReturn` and `toPaidOne`. The free
 * interview has to be used up before a price of 30 shows, so the tests about payment begin with
 * `toPaidOne`. Faults are queued with `door` before the press that meets them, and the outcome is
 * read from the page, the stored balance and the requests that arrived.
 */
import type { Page } from '@playwright/test';

import { atInterview, pick } from '../support/activity-steps';
import { tapTwice } from '../support/hearts-steps';
import { expect, test, type Door } from '../support/kivotalk';
import { button, OFFLINE, reported, scrollTo, seen, sentTo, words } from '../support/steps';

const GENERATE = '/api/go/role/generate_interview';
const CANDIDATES = '/api/go/role/get_interview_candidate';
const ENDED = 'This event has ended.';

const price = (page: Page) => seen(page, 'price');
/**
 * The balance as the service holds it. It asks for one fixed address, so it is of use only to
 * tests signed in under it.
 */
const hearts = async (door: Door) => (await door('user', { email: 'ann@example.com' })).messages;
/**
 * The balance as the app stores it in the browser. Compared with `hearts`, it shows whether both
 * sides booked the same charge.
 */
const shownHearts = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.kivotalk_user_infos).messages);

async function choose(page: Page, name: string) {
  await button(page, 'Select a character').click();
  await pick(page, name);
  // Waits until the choice has reached the page, so that a price read next belongs to this
  // character.
  await expect(seen(page, 'interviewee')).toContainText(name);
}

async function viewAndReturn(page: Page) {
  await button(page, 'View').click();
  await expect(words(page, 'Q10')).toBeVisible();
  await button(page, 'Back').click();
}

/** Uses up the free interview on "Character 2" and chooses "Character 1". */
async function toPaidOne(page: Page) {
  // The order matters: viewing "Character 2" spends the free interview, and only then does
  // "Character 1" cost 30.
  await choose(page, 'Character 2');
  await expect(price(page)).toHaveText('Free(0/1)');
  await viewAndReturn(page);
  await choose(page, 'Character 1');
  await expect(price(page)).toHaveText('30');
}

test('the first interview is free, the next paid once, and both can be viewed again', async ({
  page,
  door,
  signedIn,
}) => {
  await atInterview({ page, door, signedIn }, 2);
  await button(page, 'Help').click();
  await button(page, 'Got it').click();
  await toPaidOne(page);
  await tapTwice(page, 'View');
  await expect(words(page, 'Interviewee: Character 1')).toBeVisible();
  await button(page, 'Back').click();
  // Both exist by now, so neither shows a price. The loop ends on "Character 1", which is the one
  // viewed again below.
  for (const name of ['Character 2', 'Character 1']) {
    await choose(page, name);
    await expect(price(page)).toBeHidden();
  }
  await viewAndReturn(page);
  // One request for the free interview and one for the double tap; viewing again adds none.
  expect(await sentTo(door, GENERATE)).toHaveLength(2);
  // One charge of 30 leaves 70 of 100. A second one would leave 40.
  expect([await hearts(door), await shownHearts(page)]).toEqual([70, 70]);
  expect(await reported({ page, door }, 'valentine_rule_click', 'valentine_interview_click')).toHaveLength(2);
});

test('a lost reply is charged once', async ({ page, door, signedIn }) => {
  await atInterview({ page, door, signedIn }, 2);
  await toPaidOne(page);
  await door('next', { path: GENERATE, drop: 'after' });
  await door('next', { path: CANDIDATES, code: 500 });
  await button(page, 'View').click();
  await expect.poll(() => shownHearts(page)).toBe(70);
  await viewAndReturn(page);
  // The free one, the one whose reply was lost, and its repetition. The balance of 70 shows that
  // the repetition cost nothing.
  expect(await sentTo(door, GENERATE)).toHaveLength(3);
  expect(await hearts(door)).toBe(70);
});

test('a reply after the time limit opens nothing, but is booked', async ({ page, door, signedIn }) => {
  // Installed before the page loads, so that the app's timers run on the clock that is moved
  // forward below.
  await page.clock.install();
  await atInterview({ page, door, signedIn }, 2);
  await toPaidOne(page);
  await door('next', { path: GENERATE, delay: 4000 });
  await button(page, 'View').click();
  await expect(button(page, 'Select a character')).toBeDisabled();
  // The jump moves only the page's clock, so its time limit passes while the service still holds
  // the reply back. Listening starts together with the jump, or the answer with the candidates
  // could be missed.
  await Promise.all([page.waitForResponse(`**${CANDIDATES}`), page.clock.fastForward(61_000)]);
  await expect(button(page, 'Select a character')).toBeEnabled();
  // Still 30 just after the time limit; the price goes once the late reply is booked.
  await expect(price(page)).toHaveText('30');
  await expect(price(page)).toBeHidden();
  expect(await shownHearts(page)).toBe(70);
  await expect(page).toHaveURL(/activity-review/);
});

test('a slow generation opens nothing over the page that the user went to', async ({
  page,
  door,
  signedIn,
}) => {
  await atInterview({ page, door, signedIn }, 2);
  await toPaidOne(page);
  await page.goto('/chat-history');
  await button(page, 'Gift').click();
  await choose(page, 'Character 1');
  await door('hold', { path: GENERATE });
  await button(page, 'View').click();
  // The arrow is off meanwhile, the system's back button is not.
  await page.goBack();
  await seen(page, 'conversation').first().click();
  await expect(page).toHaveURL(/\/chat\//);
  // The listener has to be there before the release, since the reply may follow at once.
  await Promise.all([page.waitForResponse(`**${GENERATE}`), door('release', { path: GENERATE })]);
  // The new balance proves that the reply was handled. Without this wait, the address below would
  // be checked too early to mean anything.
  await expect.poll(() => shownHearts(page)).toBe(70);
  await expect(page).toHaveURL(/\/chat\//);
});

test('without hearts the popup opens; after the festival only the finished one is left', async ({
  page,
  door,
  signedIn,
}) => {
  await atInterview({ page, door, signedIn }, 2, { messages: 10 });
  await toPaidOne(page);
  await button(page, 'View').click();
  await expect(page.getByRole('dialog').filter({ hasText: /hearts/i })).toBeVisible();
  expect(await hearts(door)).toBe(10);
  await door('end-festival');
  // The list is loaded anew, and the pattern in an array demands exactly one entry.
  await page.reload();
  await button(page, 'Select a character').click();
  await expect(page.getByRole('radio')).toHaveText([/Character 2/]);
});

test('no network is not taken for the end of the event, nor for an empty interview', async ({
  page,
  door,
  signedIn,
}) => {
  // Queued before the page opens, because opening it already asks for the candidates.
  await door('next', { path: CANDIDATES, drop: 'before' });
  await atInterview({ page, door, signedIn }, 0);
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(words(page, ENDED)).toBeHidden();
  // Pressing the message tries again. This time the empty list does arrive, and only that counts
  // as the end of the event.
  await words(page, OFFLINE).click();
  await expect(words(page, ENDED)).toBeVisible();
  await expect(button(page, 'View')).toBeHidden();
  await page.goto('/activity-festival?interviewId=unknown');
  await expect(words(page, OFFLINE)).toBeVisible();
});

test('a candidate from a later page stays chosen when the list starts over', async ({
  page,
  door,
  signedIn,
}) => {
  await atInterview({ page, door, signedIn }, 13);
  await button(page, 'Select a character').click();
  // An exact match, since "Character 1" is also the beginning of "Character 10".
  await scrollTo(page, page.getByText('Character 1', { exact: true }));
  await pick(page, 'Character 1');
  await viewAndReturn(page);
  await button(page, 'Select a character').click();
  await expect(page.getByRole('radio').first()).toBeVisible();
  // Confirms without touching a mark, while the list shows its beginning again and the chosen
  // candidate may not be loaded.
  await button(page, 'Confirm').click();
  await expect(seen(page, 'interviewee').getByText('Character 1', { exact: true })).toBeVisible();
  await expect(price(page)).toBeHidden();
});

test('a cancelled sheet keeps its mark, and the page its choice', async ({ page, door, signedIn }) => {
  await atInterview({ page, door, signedIn }, 2);
  await choose(page, 'Character 2');
  // A locator searches afresh at each use, so it also finds the entry in the sheet when that is
  // opened a second time.
  const other = page.getByRole('radio').filter({ hasText: 'Character 1' });
  await button(page, 'Select a character').click();
  await other.click();
  await button(page, 'Close').click();
  await expect(seen(page, 'interviewee')).toContainText('Character 2');
  await button(page, 'Select a character').click();
  await expect(other).toBeChecked();
});
