/*
 * Walks through the home tab with its recommended feed, banners and followed creators, and counts
 * the requests behind what is seen. A test usually starts with `atHome`, after queueing or holding
 * the answers that the first load should meet. The page numbers collected by `pagesAsked` show
 * whether a load was skipped, repeated or made for a page that nobody looks at. Events are read
 * back the same way, to tell what was reported as seen or tapped.
 */
import type { Page } from '@playwright/test';

import {
  atHome,
  BANNERS,
  chooseLanguage,
  FEED,
  FIRST,
  FOLLOW,
  makerOf,
  pagesAsked,
  pullDown,
  stopClock,
  swipe,
  tapNotification,
} from '../support/home-steps';
import { expect, test, type Door } from '../support/kivotalk';
import {
  OFFLINE,
  REFUSED,
  button,
  heading,
  reported,
  scrollTo,
  scrollUntil,
  sentTo,
  tab,
} from '../support/steps';

const FOLLOWING = '/api/go/role/get_followed_creator_role_list';
const NOBODY = 'No content yet. Go follow more creators!';

/**
 * Scrolls on until page `number` has been requested. Further pages may have been requested by
 * then, which is why some tests compare only the start of the list.
 */
const untilAsked = (page: Page, door: Door, number: number) =>
  scrollUntil(page, async () => expect(await pagesAsked(door)).toContain(number));

test('on a narrow phone the tabs and the mark of the rankings show whole', async ({
  page,
  door,
  signedIn,
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await atHome({ page, door, signedIn });
  // A ratio of 1 asks for the whole tab. One that is cut off at the edge of the 360 wide screen
  // fails.
  for (const name of ['Following', 'Popular']) await expect(tab(page, name)).toBeInViewport({ ratio: 1 });
  await tab(page, 'Popular').click();
  await tab(page, 'Creator').click();
  await expect(button(page, 'Creator Rankings Rules')).toBeInViewport({ ratio: 1 });
});

test.describe('recommended characters', () => {
  test('only the page in front loads, and the feed falls silent at its end', async ({
    page,
    door,
    signedIn,
  }) => {
    const { id } = await atHome({ page, door, signedIn });
    // Compared in full: one request, and no field besides these.
    expect(await sentTo(door, FEED)).toEqual([
      {
        page: 1,
        pageSize: 20,
        searchContent: '',
        type: '',
        sort: 'recommend',
        tags: ['All'],
        source: 'square',
        language: 'all',
        userId: id,
      },
    ]);
    const paths = (await door('calls')).map(({ path }) => path);
    // A load for the neighbouring tabs would show up here by its path. The prefix keeps out other
    // addresses with the same words, such as pictures.
    expect(paths.filter((path) => /banner|ranking|followed/.test(path) && path.startsWith('/api'))).toEqual([
      BANNERS,
    ]);

    await untilAsked(page, door, 4);
    // Back to the top and down again. The list of pages must stay at four: neither the cards
    // passed a second time nor the end of the feed may ask for more.
    await scrollTo(page, button(page, FIRST), -3000);
    await page.mouse.wheel(0, 30_000);
    await expect(button(page, FIRST)).not.toBeInViewport();
    expect(await pagesAsked(door)).toEqual([1, 2, 3, 4]);
    const seen = (await reported({ page, door }, 'character_view')).map(({ characterid }) => characterid);
    // A set drops repeats, so equal sizes mean that no character was reported twice, although the
    // cards were passed more than once.
    expect(new Set(seen).size).toBe(seen.length);
  });

  test('back from a character the feed stands where it was left', async ({ page, door, signedIn }) => {
    await atHome({ page, door, signedIn });
    const card = button(page, 'Silas Crowe');
    // Small steps and a short limit, so that the scrolling halts soon after the card appears and
    // does not run past it.
    await scrollUntil(page, () => expect(card).toBeAttached({ timeout: 100 }), 500);
    await card.click();
    await expect(button(page, 'Start to Chat')).toBeVisible();
    await button(page, 'Back').click();
    await expect(card).toBeInViewport();
    await expect(button(page, FIRST)).not.toBeInViewport();
  });

  test('a page that failed is asked for again, not skipped', async ({ page, door, signedIn }) => {
    await atHome({ page, door, signedIn });
    await door('next', { path: FEED, code: 500 });
    await scrollTo(page, page.getByText(OFFLINE));
    await page.getByText(OFFLINE).click();
    await untilAsked(page, door, 3);
    // Page 2 stands twice, once refused and once by the tap. A feed that counted on after the
    // failure would give 1, 2, 3.
    expect((await pagesAsked(door)).slice(0, 4)).toEqual([1, 2, 2, 3]);
  });

  test('a pull-down voids the page on its way, reports the cards anew and leaves the banners', async ({
    page,
    door,
    signedIn,
  }) => {
    // Follows one card, so the number of entries is the number of times it was reported.
    const views = async () =>
      (await reported({ page, door }, 'character_view')).filter(
        ({ charactername }) => charactername === FIRST,
      );
    await atHome({ page, door, signedIn });
    // A card counts as seen only once it has stood for a moment.
    await expect.poll(views).toHaveLength(1);
    // Page 2 is now asked for but not answered, and the pull-down asks for page 1 behind it.
    await door('hold', { path: FEED });
    await untilAsked(page, door, 2);
    await scrollTo(page, page.getByTestId('banners'), -30_000);
    await pullDown(page);
    await expect.poll(() => pagesAsked(door)).toEqual([1, 2, 1]);
    await door('release', { path: FEED });
    await expect.poll(views).toMatchObject([{ source: 'recommend' }, { source: 'recommend' }]);
    await untilAsked(page, door, 3);
    // After the release both answers arrive, but the old page 2 no longer counts. The feed asks
    // for 2 again before 3. Had it been added to the new list, the fourth request would have been
    // for 3.
    expect((await pagesAsked(door)).slice(0, 5)).toEqual([1, 2, 1, 2, 3]);
    expect(await sentTo(door, BANNERS)).toHaveLength(1);
  });

  test('offline is not "nothing found", and a failed pull-down keeps the cards', async ({
    page,
    door,
    signedIn,
  }) => {
    await signedIn();
    // Answers for the same path are used in the order they are queued: the first load gets no
    // connection, and the tap on the message gets an empty list.
    await door('next', { path: FEED, drop: 'before' });
    await door('next', { path: FEED, data: { items: [] } });
    await door('next', { path: BANNERS, code: 500 });
    await page.goto('/');
    await button(page, 'Next').click();
    await expect(page.getByText(OFFLINE)).toBeVisible();
    // 'Create One' belongs to a list that was answered and is empty, so it must not appear while
    // the answer is missing.
    await expect(button(page, 'Create One')).toBeHidden();
    await page.getByText(OFFLINE).click();
    await expect(button(page, 'Create One')).toBeVisible();
    await pullDown(page);
    await expect(button(page, FIRST)).toBeVisible();
    // The banners that failed at the start were asked for once more, and then left alone.
    await expect(page.getByTestId('banners').locator('img').first()).toBeAttached();
    expect(await sentTo(door, BANNERS)).toHaveLength(2);

    await door('next', { path: FEED, code: 500 });
    // Waits for the refusal itself. Otherwise the card would be found before the pull-down had any
    // effect.
    await Promise.all([page.waitForResponse(`**${FEED}`), pullDown(page)]);
    await expect(button(page, FIRST)).toBeVisible();
  });

  test('after a change of language a page loads again when it is next shown', async ({
    page,
    door,
    signedIn,
  }) => {
    await atHome({ page, door, signedIn });
    await tab(page, 'Following').click();
    await expect(page.getByText(NOBODY)).toBeInViewport();
    await chooseLanguage(page, 'Deutsch');
    // The page in front loads again at once, while the feed behind it still has its single
    // request.
    await expect.poll(() => pagesAsked(door, FOLLOWING)).toEqual([1, 1]);
    expect(await pagesAsked(door)).toEqual([1]);

    await tapNotification(page, '/(tabs)');
    // Picked by its place, because its name is in the new language by now.
    await page.getByRole('tab').nth(1).click();
    await expect(button(page, FIRST)).toBeInViewport();
    expect(await pagesAsked(door)).toEqual([1, 1]);
  });

  test('a language that is changed and changed back during a load leaves a working feed', async ({
    page,
    door,
    signedIn,
  }) => {
    await atHome({ page, door, signedIn });
    await door('hold', { path: FEED });
    await chooseLanguage(page, 'Deutsch');
    await expect.poll(() => pagesAsked(door)).toEqual([1, 1]);
    await chooseLanguage(page, 'English');
    // Three requests are under way or done: the start, 'Deutsch' and 'English'. The last two are
    // on hold together, so the answer for a language no longer chosen arrives as well.
    await expect.poll(() => pagesAsked(door)).toEqual([1, 1, 1]);
    await door('release', { path: FEED });
    await expect(button(page, FIRST)).toBeInViewport();
    await pullDown(page);
    // A feed that still believed itself to be loading would ignore the pull-down, and the fourth
    // request would be missing.
    await expect.poll(() => pagesAsked(door)).toEqual([1, 1, 1, 1]);
  });
});

test.describe('banners', () => {
  // Carries a '%25' and a whole encoded address, so it comes through unchanged only if it is
  // encoded and decoded equally often. Decoding once too often would turn '50%25' into '50%'.
  const OUTSIDE = 'https://example.com/annual-report?off=50%25&next=https%3A%2F%2Fa.example%2F%3Fb%3D1';
  // Serves the next request for banners, so it has to be called before the page opens.
  const showBanners = (door: Door, ...items: object[]) => door('next', { path: BANNERS, data: { items } });

  // The two slashes of the first link still lead to a screen of the app, with the banner's id
  // added. The last row is a type without a case of its own and ends at the general screen.
  for (const [type, link, path, query] of [
    ['event_in_link', '//activity-review', '/activity-review', { id: '7' }],
    ['event_out_link', OUTSIDE, '/webview', { jumpUrl: OUTSIDE }],
    ['event_text', undefined, '/activity-text', { id: '7' }],
    ['event_share', undefined, '/activity-share', { id: '7' }],
    ['anything else', undefined, '/activity-detail', { id: '7' }],
  ] as const)
    test(`a banner of the type "${type}" opens ${path}`, async ({ page, door, signedIn }) => {
      // Answers for the outside address, so that the web view needs no network.
      await page.route('https://example.com/**', (route) => route.fulfill({ body: 'Outside' }));
      await showBanners(door, { id: '7', title: 'News', type, link });
      await atHome({ page, door, signedIn });
      await button(page, 'News').click();
      await expect(page).toHaveURL(({ pathname }) => pathname === path);
      expect(Object.fromEntries(new URL(page.url()).searchParams)).toEqual(query);
      // The second event is due for the outside link alone. The other types must report a single
      // click.
      expect(await reported({ page, door }, 'banner_click', 'annualreport_click')).toMatchObject([
        { name: 'banner_click', bannername: 'News' },
        ...(link === OUTSIDE ? [{ name: 'annualreport_click', bannerid: '7' }] : []),
      ]);
    });

  test('they turn by swipe, by arrow and by themselves, but rest under another screen', async ({
    page,
    door,
    signedIn,
  }) => {
    const views = async () => (await reported({ page, door }, 'banner_view')).map(({ bannerid }) => bannerid);
    await page.clock.install();
    await showBanners(door, ...['a', 'b', 'c'].map((id) => ({ id, title: `Banner ${id}` })));
    // The banners are held until the clock stands still, so no part of the first banner's time is
    // lost before the test begins to count.
    await door('hold', { path: BANNERS });
    await atHome({ page, door, signedIn });
    await stopClock(page);
    await door('release', { path: BANNERS });
    await expect(button(page, 'Banner a')).toBeVisible();
    // Moves the stopped clock by `ms` and compares all views so far, not just the new ones.
    const after = async (ms: number, ...seen: string[]) => {
      await page.clock.runFor(ms);
      await expect.poll(views).toEqual(seen);
    };
    // Half a second is too short for a view, so banner 'a' is on show but not yet reported.
    await after(500);
    // Turns back from 'a' to 'c', past the start of the row. The arrow then goes past the end to
    // 'a', and six seconds without a touch bring 'b'.
    await swipe(page, [70, 100], 260);
    await after(1000, 'c');
    await button(page, 'Next').click();
    await after(1000, 'c', 'a');
    await after(6000, 'c', 'a', 'b');

    await button(page, FIRST).click();
    await expect(heading(page, FIRST)).toBeVisible();
    // The same six seconds under another screen add nothing. After Back they bring 'c'.
    await after(6000, 'c', 'a', 'b');
    await button(page, 'Back').click();
    await expect(tab(page, 'Recommend')).toBeVisible();
    await after(6000, 'c', 'a', 'b', 'c');

    await swipe(page, [200, 100], 9);
    await page.clock.runFor(1000);
    // No swipe so far may have counted as a tap, not even the last one with its 9 pixels.
    expect(await reported({ page, door }, 'banner_click')).toEqual([]);
  });
});

test.describe('following', () => {
  test('a suggested creator is followed, and a pull-down brings their characters', async ({
    page,
    door,
    signedIn,
  }) => {
    await atHome({ page, door, signedIn });
    await page.mouse.move(195, 500);
    // A sideways wheel turns the page instead of tapping the tab, and the tab must follow as
    // selected.
    await page.mouse.wheel(-390, 0);
    await expect(tab(page, 'Following')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText(NOBODY)).toBeInViewport();
    const first = page.getByTestId('creator-card').first();
    // Read from the card, so the test does not depend on who is suggested first.
    const name = (await first.getByRole('button').first().getAttribute('aria-label'))!;

    await door('next', { path: FOLLOW, code: 500 });
    await button(first, 'Follow').click();
    await expect(page.getByText(REFUSED)).toBeVisible();
    await button(first, 'Follow').click();
    await expect(button(first, 'UnFollow')).toBeVisible();
    // Index 1 is the accepted call, after the refused one.
    const creatorid = (await sentTo(door, FOLLOW))[1]!.targetUserId;

    await pullDown(page);
    await expect(page.getByText(NOBODY)).toBeHidden();
    // Once and no more: the creator now stands among the followed ones and must be gone from the
    // suggestions.
    await expect(button(page, name)).toHaveCount(1);
    await expect(button(page, 'Show all')).toBeHidden();
    await page.getByRole('button').getByText(`@${name}`).first().click();
    await expect(page).toHaveURL(/\/role\/.*source=following/);
    // Expected twice below, since the refused tap is reported as well as the accepted one.
    const tap = [
      { name: 'following_foru_click', creatorid },
      { name: 'creator_follow', creatorid, action: 'follow', source: 'following' },
    ];
    await expect
      .poll(() =>
        reported(
          { page, door },
          'following_foru_click',
          'creator_follow',
          'character_click',
          'following_chat',
        ),
      )
      .toMatchObject([
        ...tap,
        ...tap,
        { name: 'character_click', source: 'following' },
        { name: 'following_chat', creatorid },
      ]);
  });

  test('behind a full page the suggestions wait for the empty one', async ({ page, door, signedIn }) => {
    // Twenty characters fill exactly one page, so the app cannot know from page 1 that nothing
    // follows.
    const maker = await makerOf(door, 20);
    await signedIn();
    await page.goto(`/role/${maker.roleId}`);
    // The follow has to be answered before the next `goto`, which would break off a call still on
    // its way.
    await Promise.all([page.waitForResponse(`**${FOLLOW}`), button(page, 'Follow').click()]);
    await page.goto('/');
    await tab(page, 'Following').click();
    await expect(button(page, 'Character 20')).toBeInViewport({ ratio: 1 });
    await expect(heading(page, 'For you')).toHaveCount(0);
    await scrollTo(page, heading(page, 'For you'), 500);
    // Page 2 comes back empty, and only then do the suggestions appear. The text for an empty list
    // stays away, because page 1 had characters.
    expect(await pagesAsked(door, FOLLOWING)).toEqual([1, 2]);
    await expect(page.getByText(NOBODY)).toBeHidden();
  });

  test('a strip that is full leads to the whole list', async ({ page, door, signedIn }) => {
    // Spreading the text gives seven creators, one for each letter, which is enough for 'Show
    // all'. With a single followed creator, as in the first test of this group, it stays hidden.
    const items = [...'abcdefg'].map((id) => ({ creator_id: id, creator_name: id }));
    await door('next', { path: '/api/go/user/get_followed_creator_list', data: { items } });
    await atHome({ page, door, signedIn });
    await tab(page, 'Following').click();
    await button(page, 'Show all').click();
    await expect(page).toHaveURL(/\/follow$/);
  });
});
