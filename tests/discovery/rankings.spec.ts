/*
 * Playwright tests of the Popular tab: when a ranking is read from the server, whose reply is
 * drawn, what is reported and where a row leads. A test signs in first, then openRankings goes to
 * the tab. `door` plays two parts: it scripts or holds the server's replies, and through sentTo it
 * gives back the requests that arrived. A scripted reply has to be in place before the tap that
 * triggers its request, so the order of door calls and taps matters.
 */
import type { Page } from '@playwright/test';

import { chooseLanguage } from '../support/home-steps';
import { expect, test } from '../support/kivotalk';
import { OFFLINE, button, drag, openTab, reported, scrollTo, sentTo, tab } from '../support/steps';

const CHARACTERS = '/api/go/role/get_role_ranking';
const CREATORS = '/api/go/user/get_user_ranking';
/**
 * Passed to reported to narrow the log to these five events. Their order here has no effect on the
 * order expected in the assertion, which follows the taps and replies.
 */
const TAB_EVENTS = ['char_click', 'char_tab', 'creator_click', 'creator_tab', 'switch_tab'].map(
  (name) => `popular_${name}`,
);

/**
 * hasText matches any part of a row and ignores case, so a name used here must not occur inside
 * the text of another row.
 */
const row = (page: Page, text: string) => page.getByTestId('rank-row').filter({ hasText: text });
/**
 * A reply with a single row. Seeing that row proves that exactly this reply was drawn.
 */
const only = (role_name: string) => ({ items: [{ id: role_name, role_name }] });

async function openRankings(page: Page) {
  await page.goto('/');
  await openTab(page, 'Popular');
}

/**
 * Both waits are needed because the tabs slide: the highlight must be gone before the return
 * counts as one, and fully back before the next step touches the page.
 */
async function leaveAndReturn(page: Page) {
  await openTab(page, 'Recommend');
  await expect(page.getByTestId('tab-highlight')).not.toBeInViewport();
  await openTab(page, 'Popular');
  await expect(page.getByTestId('tab-highlight')).toBeInViewport({ ratio: 1 });
}

test('loads when first shown, and again only after a failure or another tab', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  // Fails one request only, so the second visit to the tab can succeed.
  await door('next', { path: CHARACTERS, code: 500 });
  await openRankings(page);
  await expect(page.getByText(OFFLINE)).toBeVisible();
  await leaveAndReturn(page);
  await expect(page.getByTestId('medal')).toHaveCount(3);
  // The list is loaded by now, so this return must send nothing. The full list of requests at the
  // end would show an extra 'all'.
  await leaveAndReturn(page);

  await openTab(page, 'Day');
  await leaveAndReturn(page);
  // A list that is still sliding in or loading takes no pull.
  await expect(page.getByTestId('rank-row').first()).toBeInViewport({ ratio: 1 });
  // Four requests so far: 'all' failed, 'all' on return, 'day' when chosen, 'day' on return.
  // Without this wait the fourth request could use up the reply 'Fresh' that is meant for the
  // pull.
  await expect.poll(() => sentTo(door, CHARACTERS)).toHaveLength(4);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await door('next', { path: CHARACTERS, data: only('Fresh') });
  await drag(page, [8, 300], [0, 200]);
  await expect(row(page, 'Fresh')).toBeVisible();
  // The pull adds the fifth request. An exact comparison also proves that the second return, after
  // the good load, asked for nothing.
  expect(await sentTo(door, CHARACTERS)).toEqual(
    ['all', 'all', 'day', 'day', 'day'].map((time) => ({ time, userId })),
  );
});

test('another language reads the shown ranking again', async ({ page, door, signedIn }) => {
  await signedIn();
  await openRankings(page);
  await openTab(page, 'Creator');
  // Makes sure the first reading has been drawn, so that the second request can only come from the
  // change of language.
  await expect(page.getByTestId('own-rank')).toBeVisible();
  await chooseLanguage(page, 'Deutsch');
  await expect.poll(() => sentTo(door, CREATORS)).toEqual([{ type: 'total_msg' }, { type: 'total_msg' }]);
});

test('a late reply is not drawn under another tab', async ({ page, door, signedIn }) => {
  await signedIn();
  // Held before the tab is opened, so the creators' request stays unanswered while the test moves
  // on to the characters.
  await door('hold', { path: CREATORS });
  await openRankings(page);
  await openTab(page, 'Creator');
  // A held request is already listed, so this confirms that it was sent before the tab changes.
  await expect.poll(() => sentTo(door, CREATORS)).toEqual([{ type: 'total_msg' }]);
  await door('next', { path: CHARACTERS, data: only('Newest') });
  await openTab(page, 'Character');
  await expect(row(page, 'Newest')).toBeVisible();
  // Released only after 'Newest' is drawn, which makes the creators' reply the late one.
  await door('release', { path: CREATORS });

  // Creator was opened first, yet its popular_switch_tab comes last, after the release. Waiting
  // for it keeps the row check below from running before the late reply has arrived.
  await expect
    .poll(() => reported({ page, door }, ...TAB_EVENTS))
    .toMatchObject([
      { name: 'popular_creator_click', tabname: 'creator' },
      { name: 'popular_creator_tab', tabname: 'total_msg' },
      { name: 'popular_char_click', tabname: 'character' },
      { name: 'popular_char_tab', tabname: 'all' },
      { name: 'popular_switch_tab', tabname: 'all' },
      { name: 'popular_switch_tab', tabname: 'total_msg' },
    ]);
  // An array also fixes the number of rows: one, and no creator beside it.
  await expect(page.getByTestId('rank-row')).toHaveText([/Newest/]);
});

test('a character is reported once, leads to its page, and its tags to the search', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  // The '&' and '%' in the tag have a meaning of their own in a URL, so the exact field value
  // further down shows that the tag arrives whole.
  const best = {
    kind: 'characters',
    userId,
    role_name: 'Quokka',
    message_num: 99_000_000,
    tag: ['R&B 100%'],
  };
  const [{ id }] = await door<[{ id: string }]>('seed', best);
  // Other characters and other screens report the same events, so only those of this character in
  // the rankings are kept.
  const reports = async () =>
    (await reported({ page, door }, 'character_view', 'character_click'))
      .filter(({ source, characterid }) => source === 'popular' && characterid === id)
      .map(({ name }) => name);
  await openRankings(page);
  await expect.poll(reports).toEqual(['character_view']);
  // Takes the row out of view and back again. The later list still holds one character_view, so a
  // second appearance is not reported.
  await scrollTo(page, page.getByTestId('rank-row').getByText('20', { exact: true }), 400);
  await scrollTo(page, row(page, 'Quokka'), -3000);

  await button(row(page, 'Quokka'), 'R&B 100%').click();
  const field = page.getByPlaceholder('Search Characters');
  await expect(field).toHaveValue('#R&B 100%');
  await expect(field).toBeFocused();
  // The tag only fills the field; the search itself waits for Enter.
  await expect(page.getByText('Popular Search')).toBeVisible();
  await field.press('Enter');
  await expect(button(page, 'Quokka')).toBeVisible();
  await button(page, 'Back').click();

  await row(page, 'Quokka').getByText('Quokka').click();
  await expect(page).toHaveURL(`/role/${id}`);
  // One click, although the row was touched twice: the tap on the tag does not count as a click on
  // the character.
  expect(await reports()).toEqual(['character_view', 'character_click']);

  await page.goBack();
  await openTab(page, 'Month');
  // Another ranking reports the character afresh, which adds a third entry to the two above.
  await expect.poll(reports).toHaveLength(3);
});

test('creators wear the medal of their rank, and the first three show their move', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  // Two creators share rank 1, and the fourth has a move that must stay hidden because only the
  // first three rows show theirs.
  const items = [
    {
      id: 'a',
      user_name: 'Ada',
      rank_str: '1',
      rank_change_type: 'down',
      rank_change: 7,
      chat_num_str: '9K',
    },
    { id: 'b', user_name: 'Bo', rank_str: '1', rank_change_type: 'new' },
    { id: 'c', user_name: 'Cy', rank_str: '99+', rank_change_type: 'unchanged' },
    { id: userId, user_name: 'Me', rank_str: '4', rank_change_type: 'up', rank_change: 5 },
  ];
  // Twice, because both the first creators' ranking and Followers read from this path.
  await door('next', { path: CREATORS, times: 2, data: { items } });
  await openRankings(page);
  await expect(page.getByTestId('own-rank')).toBeHidden();
  await openTab(page, 'Creator');
  // Texts run together: '17Ada9K' is rank 1, a move of 7, the name and 9K chats. The fourth row
  // has no 5 for its move, '99+' is not printed, and a missing chat count reads 0. The last row is
  // the user's own place.
  await expect(page.getByTestId('rank-row')).toHaveText([
    '17Ada9KChats0Characters',
    '1NewBo0Chats0Characters',
    '-Cy0Chats0Characters',
    '4Me0Chats0Characters',
    'ann0Chats0Characters',
  ]);
  await expect(row(page, 'Ada').getByTestId('rank-down')).toBeVisible();

  await openTab(page, 'Followers');
  await expect(row(page, 'Me')).toHaveText('4MeFollowers');
  await expect(page.getByTestId('own-rank')).toHaveText('ann0Followers');
  const { x } = (await tab(page, 'Followers').boundingBox())!;
  // The highlight slides, hence the poll; with 0 digits the two positions may differ by less than
  // half a pixel.
  await expect.poll(async () => (await page.getByTestId('tab-highlight').boundingBox())!.x).toBeCloseTo(x, 0);

  // This row carries the signed-in user's id, so it leads to the creator center, while Ada's leads
  // to a user page.
  await row(page, 'Me').click();
  await expect(page).toHaveURL('/creator-center');
  await page.goBack();
  await row(page, 'Ada').click();
  await expect(page).toHaveURL('/user/a?source=popular');
});

test('the own place stays in view, and the mark explains the ranking shown', async ({
  page,
  door,
  signedIn,
}) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'characters', userId, count: 2, message_num: 50_000_000 });
  await openRankings(page);
  await button(page, 'Update Schedule').click();
  await expect(page.getByText('Weekly: Updated every Monday')).toBeVisible();
  await page.mouse.click(10, 800);
  await openTab(page, 'Creator');
  await button(page, 'Creator Rankings Rules').click();
  await expect(page.getByText('Only chats with public characters count.')).toBeVisible();
  await button(page, 'Close').click();

  // Two characters with 50,000,000 messages each add up to 100M chats.
  await expect(page.getByTestId('own-rank')).toHaveText('1ann100MChats2Characters');
  await expect(page.getByTestId('own-rank')).toBeInViewport({ ratio: 1 });
  await page.getByTestId('own-rank').click();
  await expect(page).toHaveURL('/creator-center');
  expect(await reported({ page, door }, 'creatorcenter_click')).toMatchObject([
    { name: 'creatorcenter_click', source: 'popular' },
  ]);
});

test("on a small screen the creators' tabs and their mark fit", async ({ page, signedIn }) => {
  await signedIn();
  // Set before the page loads, so the layout starts out at this width. The ratio of 1 below fails
  // as soon as an edge is cut off.
  await page.setViewportSize({ width: 320, height: 568 });
  await openRankings(page);
  await openTab(page, 'Creator');
  await expect(button(page, 'Creator Rankings Rules')).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('tab-highlight')).toBeInViewport({ ratio: 1 });
});
