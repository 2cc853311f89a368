/*
 * Opens `/creator-center` and `/creator-poster` as a signed-in creator and compares what stands on
 * the screen with what was sent. Answers, failures and seeded weeks are set up through `door`
 * before the page or the tap that asks for them. The calls and events recorded on the way are read
 * back afterwards, in the order in which they were made.
 */
import { expect, test } from '../support/kivotalk';
import { button, OFFLINE, REFUSED, reported, seen, sentTo, words } from '../support/steps';

const OVERVIEW = '/api/go/user/get_user_overview';
const REPORT = '/api/go/user/get_week_report';

test('a new creator is told when reports begin, but not after a failed load', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await door('next', { path: OVERVIEW, code: 500 });
  await page.goto('/creator-center');
  const notice = words(page, 'After creating at least 1 public');
  // The failure has to stand first. Checked earlier, the hidden notice would pass just because
  // nothing had been answered yet.
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(notice).toBeHidden();
  await words(page, OFFLINE).click();
  await expect(notice).toBeVisible();
  await expect(button(page, 'Draft')).toBeHidden();
});

test('the center shows which way the figures went, and leads on', async ({ page, door, signedIn }) => {
  await signedIn();
  // The direction is told by the test id and not by the sign: '-3.0%' becomes '3.0%' under
  // `change-reduce`, and '0.0%' becomes a dash under `change-equal`.
  const rates = { follower_cent_str: '12.5%', role_cent_str: '0.0%', chat_cent_str: '-3.0%' };
  await door('next', { path: OVERVIEW, code: 0, data: { week_range_short_str: 'May 4 – May 10', ...rates } });
  await page.goto('/creator-center');
  await expect(seen(page, 'change-add')).toHaveText('12.5%');
  await expect(seen(page, 'change-equal')).toHaveText('-');
  await expect(seen(page, 'change-reduce')).toHaveText('3.0%');

  for (const [name, url] of [
    ['Create', '/ugc'],
    ['Draft', '/role-drafts?source=creator-center'],
    ['Community', '/creator-guide'],
    ['Overview More', '/creator-poster'],
  ] as const) {
    await button(page, name).click();
    await expect(page).toHaveURL(url);
    await button(page, 'Back').click();
  }
  // In the order of the clicks above. An array given to `toMatchObject` must also match in length,
  // so an event reported twice fails.
  const names = ['create_click', 'draft_click', 'creatorcommunity_click', 'creatorweek_click'];
  expect(await reported({ page, door }, ...names)).toMatchObject(names.map((name) => ({ name })));
});

test('the report keeps its metric through the weeks, and its week through a failure', async ({
  page,
  door,
  signedIn,
}) => {
  const { id } = await signedIn();
  await door('seed', { kind: 'weeks', userId: id, count: 5 });
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto('/creator-poster');
  await expect(seen(page, 'podium')).toContainText(['Anselm Roe', 'Odile Fenn', 'Professor Crumb']);
  const detail = seen(page, 'metric-detail');
  // 'Users' comes last, which makes it the metric that must outlive the change of week further
  // down.
  for (const name of ['Favorites', 'Follower', 'Chats', 'Chars', 'Views', 'Users']) {
    const card = page.getByRole('button', { name: new RegExp(`^${name} `) });
    await expect(card).toBeInViewport({ ratio: 1 });
    await card.click();
    await expect(detail).toContainText(name);
  }
  const placeOf = async (name: string) =>
    (await page.getByRole('button', { name: new RegExp(`^${name} `) }).boundingBox())!;
  // Measured from the 'Favorites' card at a width of 360: 'Follower' lies 117 right and 65 down,
  // 'Chars' 128 down. Rounding absorbs fractions of a pixel.
  const [top, upperRight, lowerLeft] = await Promise.all(['Favorites', 'Follower', 'Chars'].map(placeOf));
  expect([upperRight!.x - top!.x, upperRight!.y - top!.y, lowerLeft!.y - top!.y].map(Math.round)).toEqual([
    117, 65, 128,
  ]);

  const chooseWeek = async (index: number) => {
    await button(page, 'Choose a week').click();
    await words(page, /– .*, \d{4}$/)
      .nth(index)
      .click();
    // Nothing on the page is awaited here to tell that the choice has settled, hence a fixed pause
    // before Confirm.
    await page.waitForTimeout(600);
    await button(page, 'Confirm').click();
  };
  await chooseWeek(1);
  await expect(words(page, 'There is no trending character')).toBeAttached();
  await expect(seen(page, 'podium').last()).not.toContainText('Professor Crumb');
  await expect(detail).toContainText('Users');

  await door('next', { path: REPORT, code: 500 });
  await chooseWeek(2);
  await expect(words(page, REFUSED)).toBeVisible();
  await button(page, 'Choose a week').click();
  await button(page, 'Confirm').click();
  await expect.poll(() => sentTo(door, REPORT)).toHaveLength(4);
  // The calls are the opening, week 1, the refused week 2 and the Confirm without a choice. The
  // last must repeat the second, because the picker falls back to the week still on show.
  const [, chosen, failed, again] = await sentTo(door, REPORT);
  expect(failed).not.toEqual(chosen);
  expect(again).toEqual(chosen);
});
