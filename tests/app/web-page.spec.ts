/*
 * Drives the in-app web view, which shows an outside address in an iframe, and checks what the
 * framed page is told about the user and what it may report back. A test signs in, opens a route
 * built by webPage, and then looks both inside the frame and at the calls and events that the test
 * service recorded, which door reads. Replies to be dropped or held must be arranged through door
 * before the page is opened. The slow-page group also puts the browser clock under the test's
 * control, so the limits of 15 and 60 seconds pass at once.
 */
import type { Page } from '@playwright/test';

import { leaveForeground } from '../support/device';
import { expect, keep, test, type Door } from '../support/kivotalk';
import { webPage } from '../support/web-page-steps';

const REPORT = '/en/annual-report';
const NEWS = '/en/news';
const SLOW = 'Still loading… (slow network/server)';

/**
 * A frame locator is strict, so a second iframe on the page would make each lookup through it
 * fail.
 */
const inside = (page: Page) => page.frameLocator('iframe');
/** The same service under a name that is not on the list. */
const elsewhere = (address: string) => address.replace('localhost', '127.0.0.1');

/** What the page has reported, once the app was left and has sent all its events. */
async function reportedOnLeaving(page: Page, door: Door, back = 'Back') {
  // The label is a parameter because it follows the app language: with app_language set to de the
  // button is found as Zurück.
  await page.getByLabel(back).click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  await leaveForeground(page);
  const events = () => door('received', { kind: 'events' });
  // Seeing app_page_view proves that a batch of events has arrived. Without this wait, an empty
  // result could simply mean that nothing had been sent yet, and the tests that expect no reports
  // would pass too early.
  await expect.poll(async () => (await events()).map((row) => row.eventName)).toContain('app_page_view');
  // Other events of the app are dropped here, so callers can compare the whole list, including its
  // length and order.
  return (await events()).filter(({ eventName }) => /^annualreport_(finish|share)/.test(eventName));
}

test('a trusted page learns who looks, and its two values become two events', async ({
  page,
  signedIn,
  door,
  address,
}) => {
  const { id } = await signedIn();
  // Stored before the page opens, so the app starts in German; the same value must then turn up in
  // the app-language header and in the label of the back button.
  await keep(page, { app_language: 'de' });
  await page.goto(webPage(address + REPORT));
  await expect(inside(page).getByText('You are reading this inside the app.')).toBeVisible();
  await expect(inside(page).locator('html')).toHaveAttribute('data-inapp', '1');
  await expect(page.getByRole('progressbar')).toBeHidden();
  const [call] = await door('calls', { path: REPORT });
  expect(call?.headers).toMatchObject({
    'x-kivotalk-app': 'kivotalk-app',
    'user-id': id,
    'app-language': 'de',
    'time-zone': 'Europe/Berlin',
  });
  // A sandboxed document without an origin of its own may not touch localStorage, and the browser
  // throws. The rejection shows that even a page on the list cannot read what the app has stored.
  await expect(
    inside(page)
      .locator('html')
      .evaluate(() => localStorage.length),
  ).rejects.toThrow(/sandboxed/);

  // A single tap leads to both events. The array comparison also fixes their number and order:
  // finish comes before share.
  await inside(page).getByText('Share my year').click();
  expect(await reportedOnLeaving(page, door, 'Zurück')).toMatchObject([
    { eventName: 'annualreport_finish', eventParam: { pages: 1 } },
    { eventName: 'annualreport_share', eventParam: { page: 'summary' } },
  ]);
});

test('the same page from elsewhere learns nothing and reports nothing', async ({
  page,
  signedIn,
  door,
  address,
}) => {
  await signedIn();
  await page.goto(webPage(elsewhere(address) + REPORT));
  // The tap comes first so that there is something the page could have reported; only then does
  // the empty list below mean that it was ignored.
  await inside(page).getByText('Share my year').click();
  const [call] = await door('calls', { path: REPORT });
  expect(call?.headers).not.toHaveProperty('user-id');
  expect(await reportedOnLeaving(page, door)).toEqual([]);
});

test('a page that a trusted one leads to does not inherit the trust', async ({
  page,
  signedIn,
  door,
  address,
}) => {
  await signedIn();
  await page.goto(webPage(address + NEWS));
  // The callback runs inside the frame, so location is that of the framed page and the app itself
  // stays where it is. The next address is handed over as an argument because the callback cannot
  // see variables of the test.
  await inside(page)
    .getByText('What is new')
    .last()
    .evaluate((_, next) => location.assign(next), elsewhere(address) + REPORT);
  await inside(page).getByText('Share my year').click();
  expect(await reportedOnLeaving(page, door)).toEqual([]);
});

test('an address inside the address keeps its shape', async ({ page, signedIn, address }) => {
  await signedIn();
  // The address carries an escaped percent sign and a whole second address as a parameter. Decoded
  // once too often, 50%25 would become 50%, and the inner %26y=2 would turn into a parameter of
  // the outer address; the exact comparison of the URL catches both.
  const wanted = `${address}${NEWS}?off=50%25&next=${encodeURIComponent('https://a.example/?x=1&y=2')}`;
  // Waiting must begin before the navigation, or the request could pass unnoticed.
  const asked = page.waitForRequest((request) => request.url() === wanted);
  await page.goto(webPage(wanted));
  await asked;
  await expect(inside(page).getByRole('heading', { level: 1 })).toHaveText('What is new');
});

test('a missing, malformed or running address loads nothing', async ({ page, signedIn }) => {
  await signedIn();
  // The three cases are no address at all, a lone percent sign that is no valid escape, and a
  // scheme that would run code instead of loading a page.
  for (const route of ['/webview', webPage('https://a.example/100%'), webPage('javascript:alert(1)')]) {
    await page.goto(route);
    // Retry is pressed before the checks, so they also show that a second attempt ends in the same
    // notice and creates no frame.
    await page.getByText('Retry').click();
    await expect(page.getByText('Loading Failed')).toBeVisible();
    await expect(page.getByText('Link is empty or parsing failed')).toBeVisible();
    await expect(page.locator('iframe').or(page.getByRole('progressbar'))).toHaveCount(0);
  }
});

test('a page that broke off says why and can be tried again', async ({ page, signedIn, door, address }) => {
  await signedIn();
  // The failure is arranged for one call, so the attempt after Retry gets the normal reply.
  await door('next', { path: NEWS, drop: 'before' });
  await page.goto(webPage(address + NEWS));
  // The dot in the pattern demands at least one character after the colon: a reason has to be
  // given.
  await expect(page.getByText(/^failed to load: ./)).toBeVisible();
  await page.getByText('Retry').click();
  await expect(page.getByText('Loading Failed')).toBeHidden();
  await expect(inside(page).getByRole('heading', { level: 1 })).toHaveText('What is new');
});

test.describe('a slow page', () => {
  // The order matters: the reply is held and the clock replaced before the page opens, so the
  // app's timers run on the controlled clock. The last step waits until the call has arrived, so
  // that no test moves the clock before loading has begun.
  test.beforeEach(async ({ page, signedIn, door, address }) => {
    await signedIn();
    await door('hold', { path: NEWS });
    await page.clock.install();
    await page.goto(webPage(address + NEWS));
    await expect.poll(() => door('calls', { path: NEWS })).toHaveLength(1);
  });

  test('offers Stop after 15 seconds, and says no more at 60', async ({ page }) => {
    await expect(page.getByRole('progressbar')).toBeVisible();
    await expect(page.getByText(SLOW)).toBeHidden();
    await page.clock.fastForward(15_000);
    await expect(page.getByText(SLOW)).toBeVisible();
    await page.getByText('Stop').click();
    await expect(page.getByText('Loading stopped')).toBeVisible();
    // Together with the first 15 seconds this passes the 60 second limit. If Stop left the timer
    // running, the timeout notice would now replace this one.
    await page.clock.fastForward(60_000);
    await expect(page.getByText('Loading stopped')).toBeVisible();
    await expect(page.getByText(SLOW)).toBeHidden();
  });

  test('is given up after 60 seconds; tried again, it has all the time it needs', async ({ page, door }) => {
    await page.clock.fastForward(60_000);
    await expect(page.getByText(/^Loading timeout \(>60s\)/)).toBeVisible();
    await page.getByText('Retry').click();
    // Twice the limit goes by after Retry, yet neither the slow notice nor the timeout may return;
    // loading ends only when the reply is released.
    await page.clock.fastForward(120_000);
    await expect(page.getByRole('progressbar')).toBeVisible();
    await expect(page.getByText(SLOW)).toBeHidden();
    await door('release', { path: NEWS });
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(inside(page).getByRole('heading', { level: 1 })).toHaveText('What is new');
  });
});
