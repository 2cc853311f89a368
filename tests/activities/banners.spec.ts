/*
 * Opens event pages made through `door` or taken from the samples, and checks their lists, tabs
 * and buttons. A test creates an event, opens it by its id, acts on a tab or button, then compares
 * the cards with the requests and events recorded by the service. Two list addresses are involved,
 * one for the detail page and one for the tabbed page. Waits for a list have to be started before
 * the action that loads it.
 */
import type { Page } from '@playwright/test';

import { sampleBanners } from '../../service/sample/banners';
import { sampleRoles } from '../../service/sample/roles';
import { pick } from '../support/activity-steps';
import { pullDown } from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { button, heading, OFFLINE, openTab, reported, scrollTo, sentTo, tab, words } from '../support/steps';

const DETAIL = '/api/go/role/get_banner_role';
const TABBED = '/api/go/role/get_banner_role_v2';
/**
 * Full of characters that mean something in an address. Unescaped, the title would be cut at '&'
 * or '#', and one decoding too many would turn '100%25' into '100%'.
 */
const TITLE = 'Love & Roses #1 100%25';
const EVENT = { title: TITLE, desc: 'Bring **flowers**', banner_page_config: 'night_market' };
const TABS = [
  { name: 'Fresh', type: 'latest' },
  { name: 'Loved', type: 'recommend' },
];

/**
 * Call this before the action that triggers the load, as it sees only answers that arrive
 * afterwards. The pattern has to match up to the end of the address, so waiting for `DETAIL` does
 * not catch an answer from `TABBED`.
 */
const nextList = async (page: Page, path: string) =>
  (await (await page.waitForResponse(`**${path}`)).json()).data.items as { role_name: string }[];

test('every sample event opens a filled page', async ({ page, signedIn }) => {
  await signedIn();
  for (const [type, text] of Object.entries({
    detail: 'The lanterns are lit',
    share: 'Join the parade',
    text: 'Leave room',
  })) {
    const { id, title } = sampleBanners.find((banner) => banner.type === `event_${type}`)!;
    await page.goto(`/activity-${type}?id=${id}`);
    await expect(heading(page, title)).toBeVisible();
    // The title alone could stand over an empty page, so a piece of the content is looked for as
    // well.
    await expect(words(page, text)).toBeVisible();
  }
});

test('a late list stays out of the next tab, whose last card can be reached', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  const { id } = await door<{ id: string }>('event', EVENT);
  const late = { title: TITLE, items: [{ id: 'late', role_name: 'Latecomer' }], total: 1 };
  await door('next', { path: DETAIL, code: 0, data: late });
  // The first list is held until the other tab is open. Only then is it released, which puts its
  // answer behind the change of tab, where it has to be dropped.
  await door('hold', { path: DETAIL });
  await page.goto(`/activity-detail?id=${id}`);
  await expect(button(page, 'Create')).toBeDisabled();
  await openTab(page, 'Latest');
  await door('release', { path: DETAIL });
  await expect(heading(page, TITLE)).toBeVisible();
  await expect(page.getByText('Latecomer')).toHaveCount(0);

  const last = words(page, sampleRoles[0]!.role_name);
  await scrollTo(page, last);
  await last.click();
  await expect(page).toHaveURL(/\/role\/.*source=latest/);
  // `searchParams` decodes the address once. A title put in without escaping would have lost
  // everything from the '&' on.
  expect(new URL(page.url()).searchParams.get('bannername')).toContain('Love & Roses #1');
  // The left tab asked for its first page only, and the open one for pages 1 to 3 once each. A
  // repeated or skipped page while scrolling would change this list.
  expect((await sentTo(door, DETAIL)).map(({ sort, page }) => `${sort} ${page}`)).toEqual([
    'recommend 1',
    'latest 1',
    'latest 2',
    'latest 3',
  ]);
  const [chat] = await reported({ page, door }, 'banner_chat');
  expect(chat).toMatchObject({ tabname: 'latest', characterid: sampleRoles[0]!.id });
  expect(chat).not.toHaveProperty('bannername');
});

test('a character is entered once, and is then first among the latest', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'characters', userId, count: 2 });
  const { id } = await door<{ id: string }>('event', EVENT);
  await page.goto(`/activity-detail?id=${id}`);
  await expect(heading(page, TITLE)).toBeVisible();
  const [latest] = await Promise.all([nextList(page, DETAIL), openTab(page, 'Latest')]);
  // Remembered before the submission, because this card is expected to move to the second place
  // afterwards.
  const first = latest[0]!.role_name;
  await button(page, 'Create').click();
  await expect(words(page, 'Open your stall')).toBeVisible();
  await expect(heading(page, TITLE)).toBeVisible();
  await expect(button(page, 'Submission history')).toBeHidden();

  // Ends with the press of 'Submit', so each caller decides what happens next: the first one
  // cancels, the second one meets the refusal.
  const enter = async () => {
    await button(page, 'Choose a character').click();
    await pick(page, 'Character 1');
    await button(page, 'Submit').click();
  };
  await enter();
  await button(page, 'Cancel').click();
  // Cancelling must send nothing. The character stays chosen, so one more press is enough to enter
  // it.
  expect(await sentTo(door, '/api/go/role/submit_banner_role')).toEqual([]);
  await button(page, 'Submit').click();
  await expect(words(page, 'Submitted!')).toBeVisible();
  await enter();
  await expect(words(page, 'Please do not submit repeatedly')).toBeVisible();
  expect(
    await reported({ page, door }, 'banner_tab_click', 'banner_create_click', 'banner_create'),
  ).toMatchObject([
    { name: 'banner_tab_click', bannername: TITLE, tabname: 'Latest' },
    { name: 'banner_create_click', bannername: TITLE },
    { name: 'banner_create', bannername: TITLE },
    { name: 'banner_create', bannername: TITLE },
  ]);

  await button(page, 'Back').click();
  await words(page, first).hover();
  // Started before the pull, so that the answer caught is the reloaded list and not the earlier
  // one.
  const reloaded = nextList(page, DETAIL);
  await pullDown(page, first);
  expect((await reloaded).slice(0, 2)).toMatchObject([{ role_name: 'Character 1' }, { role_name: first }]);
  await expect(words(page, 'Character 1')).toBeVisible();
});

test('the tabbed page loads at a tap after a failure, and again for the selected tab', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  const fields = { ...EVENT, tabs: TABS, button_type: 'in', button_title: 'Join' };
  const { id } = await door<{ id: string }>('event', fields);
  await door('next', { path: TABBED, code: 500 });
  await page.goto(`/activity-share?id=${id}`);
  await words(page, OFFLINE).click();
  await expect(tab(page, 'Fresh')).toHaveAttribute('aria-selected', 'true');
  // 'Loved' is tapped twice on purpose: a tap on the tab that is already selected has to load its
  // list again.
  for (const name of ['Loved', 'Loved']) await Promise.all([nextList(page, TABBED), openTab(page, name)]);
  // The first two requests are the failed one and its repetition. Both leave the tab empty,
  // because the tabs are not known before the event has loaded.
  expect((await sentTo(door, TABBED)).map(({ tabType }) => tabType)).toEqual([
    '',
    '',
    'recommend',
    'recommend',
  ]);

  await button(page, 'Join').click();
  await expect(words(page, 'Open your stall')).toBeVisible();
  expect(await reported({ page, door }, 'banner_create_click', 'banner_link_click')).toMatchObject([
    { name: 'banner_create_click' },
    { name: 'banner_link_click' },
  ]);
});

test('one tab gives a grid without a bar, none a text with its button', async ({
  page,
  door,
  signedIn,
  baseURL,
}) => {
  await signedIn();
  // Returns the first card of the loaded list without checking it, because the two cases expect
  // opposite things: visible with one tab, hidden without tabs.
  const open = async (fields: object) => {
    const { id } = await door<{ id: string }>('event', { ...EVENT, button_title: 'Read on', ...fields });
    const [items] = await Promise.all([nextList(page, TABBED), page.goto(`/activity-share?id=${id}`)]);
    await expect(words(page, 'flowers').first()).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
    return words(page, items[0]!.role_name);
  };
  await expect(await open({ tabs: [TABS[0]] })).toBeVisible();
  await expect(button(page, 'Read on')).toBeHidden();

  await expect(await open({ button_type: 'out', button_link: `${baseURL}/en/news?off=50%25` })).toBeHidden();
  await button(page, 'Read on').click();
  // The escaped percent sign has to arrive unchanged. Decoded it would read 'off=50%', escaped
  // again 'off=50%2525', and the end of the pattern rules out the second form.
  await expect(page.locator('iframe')).toHaveAttribute('title', /off=50%25(&|$)/);
});
