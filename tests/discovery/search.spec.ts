/*
 * Playwright tests of the search screen: paging, filters, the history, suggested words and failed
 * requests. The helpers type a search or pick a filter, and the tests then compare the visible
 * cards with the requests that `door` received, which `asked` shortens to word, page, sort and
 * tags. The search history lives in localStorage, where tests plant or read it directly. Text in
 * the field and the word last searched are separate things, and several tests depend on the
 * difference.
 */
import type { Page } from '@playwright/test';

import { FEED, pullDown } from '../support/home-steps';
import { expect, keep, test, type Door } from '../support/kivotalk';
import { OFFLINE, button, reported, scrollTo, sentTo, type Tools } from '../support/steps';

const TERMS = '/api/app/role/getKeywordConfigApi';

const field = (page: Page) => page.getByPlaceholder('Search Characters');
const card = (page: Page, number: number) => button(page, `Character ${number}`);
/**
 * A missing entry gives null, which sets an emptied history apart from a stored empty list.
 */
const history = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('SEARCH_HISTORY') ?? 'null'));

/**
 * Filling the field alone searches nothing; Enter does.
 */
async function search(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
}

/**
 * `from` is the label the filter button shows now, so it must match the current choice.
 */
async function filter(page: Page, from: string, to: string) {
  await button(page, from).click();
  // Without exact, 'Male' would also match 'Female'.
  await page.getByRole('menuitem', { name: to, exact: true }).click();
  // Waits for the menu to go, so that it cannot catch the next tap.
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

/** Each request of the search screen, in short. */
const asked = async (door: Door) =>
  (await sentTo(door, FEED))
    .filter(({ source }) => source === 'search')
    .map(({ searchContent, page, sort, tags }) => `${searchContent}|${page}|${sort}|${tags}`);

/** The search screen, with 45 characters that the word "quokka" finds, "Character 1" the oldest. */
async function withHits({ page, door, signedIn }: Tools) {
  const { id } = await signedIn();
  await door('seed', { kind: 'characters', userId: id, count: 45, tag: ['Quokka'], gender: 'Male' });
  await page.goto('/search');
  return id;
}

test('pages follow the word that was searched, up to the total', async ({ page, door, signedIn }) => {
  const userId = await withHits({ page, door, signedIn });
  // A blank search must send nothing and leave the suggestions in place. The exact list of
  // requests below would reveal one.
  await search(page, '   ');
  await expect(page.getByText('Popular Search')).toBeVisible();

  await search(page, ' quokka ');
  await expect(card(page, 1)).toBeVisible();
  // Typed but not submitted, so the further pages must still ask for ' quokka '.
  await field(page).fill('vampire');
  await scrollTo(page, card(page, 45));
  // 45 hits at 20 a page make 20, 20 and 5. Scrolling on past the last card must not ask for a
  // fourth page.
  await page.mouse.wheel(0, 3000);
  await button(page, 'Clear').click();

  await expect(page.getByText('Search History')).toBeVisible();
  // The spaces around the word are kept, both in the history and in the requests.
  expect(await history(page)).toEqual([' quokka ']);
  const same = { pageSize: 20, searchContent: ' quokka ', type: '', sort: 'popular', tags: ['All'] };
  expect(await sentTo(door, FEED)).toEqual(
    [1, 2, 3].map((number) => ({ ...same, page: number, source: 'search', language: 'all', userId })),
  );
  expect(await reported({ page, door }, 'search_char')).toHaveLength(3);
});

test('filters read the first page again and show it from its top', async ({ page, door, signedIn }) => {
  await withHits({ page, door, signedIn });
  await search(page, 'quokka');
  // Scrolls away from the top first, or the later check that the list starts at its top would
  // prove nothing.
  await scrollTo(page, card(page, 8));
  await filter(page, 'Popular', 'Popular');
  await filter(page, 'Popular', 'New');
  // Character 45 is the newest, so it leads when sorted by 'New'.
  await expect(card(page, 45)).toBeInViewport();

  await scrollTo(page, card(page, 38));
  await filter(page, 'All', 'Male');
  await expect(card(page, 45)).toBeInViewport();
  await filter(page, 'Male', 'Male');
  // Choosing the current sort again sends nothing, while choosing the current gender again reads
  // the first page once more. Both are reported all the same, hence four events below.
  await expect
    .poll(() => asked(door))
    .toEqual(['quokka|1|popular|All', 'quokka|1|new|All', 'quokka|1|new|Male', 'quokka|1|new|Male']);
  expect(await reported({ page, door }, 'sort_switch_search', 'gender_switch_search')).toMatchObject([
    { name: 'sort_switch_search', sort: 'popular' },
    { name: 'sort_switch_search', sort: 'new' },
    { name: 'gender_switch_search', gender: 'Male' },
    { name: 'gender_switch_search', gender: 'Male' },
  ]);
});

test('a wider filter shows its best hits, not the place of the old first card', async ({
  page,
  signedIn,
  door,
}) => {
  const { id: userId } = await signedIn();
  const hits = { kind: 'characters', userId, tag: ['Quokka'] };
  // These twelve have messages and so stand ahead of the eight male ones when sorted by
  // popularity.
  await door('seed', { ...hits, count: 12, gender: 'Female', message_num: 9 });
  await door('seed', { ...hits, count: 8, gender: 'Male', role_name: 'Quiet one' });
  await page.goto('/search');
  await search(page, 'quokka');
  await filter(page, 'All', 'Male');
  await expect(card(page, 1)).toBeHidden();
  // Back at 'All', the card that led the male list is now behind the twelve. A list that held on
  // to that card would open there and leave Character 1 out of view.
  await filter(page, 'Male', 'All');
  await expect(card(page, 1)).toBeInViewport({ ratio: 1 });
});

test('several words find a character in any order', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/search');
  await search(page, 'bakes vampire');
  await expect(button(page, 'Corvin Ashdown')).toBeVisible();
  await expect(button(page, 'Juno Park')).toBeHidden();
});

test('the gender outlasts the screen, the sort does not', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/');
  await button(page, 'Search Characters').click();
  await search(page, 'the');
  await filter(page, 'All', 'Male');
  await filter(page, 'Popular', 'New');
  await button(page, 'Back').click();

  await button(page, 'Search Characters').click();
  await expect(field(page)).toHaveValue('');
  // The search is started from the history. Its request carries the gender chosen before leaving,
  // while the sort is back at popular.
  await button(page, 'the').click();
  await expect(button(page, 'Male')).toBeVisible();
  await expect.poll(async () => (await asked(door)).at(-1)).toBe('the|1|popular|Male');
});

test('chips search and the history keeps ten terms until it is emptied', async ({ page, door, signedIn }) => {
  await signedIn();
  // Ten terms, so the history is full from the start.
  await keep(page, { SEARCH_HISTORY: JSON.stringify([...'abcdefghij']) });
  await door('next', { path: TERMS, data: { data: ['Vampire'] } });
  await page.goto('/search');
  await button(page, 'Vampire').click();
  await expect(field(page)).toHaveValue('Vampire');
  // Focus would bring up the keyboard on a phone and cover the results.
  await expect(field(page)).not.toBeFocused();
  // An empty field brings the chips back.
  await field(page).fill('');
  await button(page, 'c').click();
  await expect
    .poll(() => reported({ page, door }, 'search_char', 'search_history_click', 'popular_search_click'))
    .toMatchObject([
      { name: 'search_char', searchcontent: 'Vampire' },
      { name: 'popular_search_click', searchcontent: 'Vampire' },
      { name: 'search_char', searchcontent: 'c' },
      { name: 'search_history_click', searchcontent: 'c' },
    ]);
  // 'Vampire' goes to the front and pushes out 'j'. Then 'c' moves to the front without being
  // listed twice, which leaves ten.
  expect(await history(page)).toEqual(['c', 'Vampire', ...'abdefghi']);

  await page.reload();
  // After the reload the chip can only come from storage.
  await expect(button(page, 'i')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(page.getByText('Search History')).toBeHidden();
  expect(await history(page)).toBeNull();
});

test('no hit offers to make the character; a failure does not, and loses no card', async ({
  page,
  door,
  signedIn,
}) => {
  await withHits({ page, door, signedIn });
  // Fails the first search; the tap on the offline message then repeats it as the second request.
  await door('next', { path: FEED, code: 500 });
  await search(page, 'quokka');
  await page.getByText(OFFLINE).click();
  await expect(card(page, 1)).toBeVisible();

  await door('next', { path: FEED, code: 500 });
  await field(page).fill('vampire');
  await pullDown(page);
  // The pull sends the word in the field, 'vampire', as the third request, and that one fails.
  // Scrolling before it is sent could let the next page run into the failure instead.
  await expect.poll(() => asked(door)).toHaveLength(3);
  await scrollTo(page, card(page, 22));
  // The cards on screen still belong to 'quokka', so after the failed pull the list goes on with
  // page 2 of that word.
  expect((await asked(door)).slice(2, 4)).toEqual(['vampire|1|popular|All', 'quokka|2|popular|All']);

  await search(page, 'xylophone');
  await button(page, 'Create One').click();
  await expect(page).toHaveURL('/ugc');
});
