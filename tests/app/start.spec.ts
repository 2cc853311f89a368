/*
 * Covers what the app settles as it starts: language, theme, tabs and the timing of the start
 * itself. The language and theme tests read or set values kept on the device, then load a page and
 * see which one wins, the kept value or the system. The tab and timing tests compare the events
 * that reached the service.
 */
import type { Page } from '@playwright/test';

import { GIFT_SEEN } from '../support/community-steps';
import { stored } from '../support/device';
import { expect, keep, test } from '../support/kivotalk';
import { button, heading, reported, tab } from '../support/steps';

const language = 'app_language';

test.describe('language', () => {
  // Undefined as long as the app has stored no language.
  const kept = async (page: Page) => (await stored(page))[language];

  test.describe(() => {
    test.use({ locale: 'de-DE' });
    test('a German device starts in German and stays there', async ({ page, browser, baseURL, door }) => {
      await page.goto('/login');
      await expect.poll(() => kept(page)).toBe('de');
      // A second context with the storage of the first stands for the same device after its system
      // was changed to English.
      const english = await browser.newContext({
        baseURL,
        locale: 'en-US',
        storageState: await page.context().storageState(),
      });
      const later = await english.newPage();
      await later.goto('/login');
      await expect(later.locator('#root')).not.toBeEmpty();
      expect(await kept(later)).toBe('de');
      // Joins both headers of each call, so "de on en" means German in the app on an English
      // device.
      const spoken = async () =>
        (await door('calls', { path: '/api/app/common/app-config' })).map(
          ({ headers }) => `${headers['app-language']} on ${headers['device-language']}`,
        );
      await expect.poll(spoken).toContain('de on en');
      // This context was opened by hand, so the test closes it itself.
      await english.close();
    });
  });

  test('an English device keeps nothing, so that it can follow a later change', async ({ page }) => {
    await page.goto('/login');
    // Waits until the app has drawn; read earlier, the value would be missing in any case.
    await expect(page.locator('#root')).not.toBeEmpty();
    expect(await kept(page)).toBeUndefined();
  });

  test('a language that the app no longer speaks becomes English', async ({ page }) => {
    // "xx" stands for a code that the app has no texts for; it must be replaced in the storage
    // too.
    await keep(page, { [language]: 'xx' });
    await page.goto('/login');
    await expect.poll(() => kept(page)).toBe('en');
  });
});

/** Brightness of the middle of the screen, from 0 to 255. */
const brightness = (page: Page) =>
  page.evaluate(() => {
    // Starts at the topmost element at this point and climbs, because that element is often
    // transparent and shows the background of a parent.
    for (let element = document.elementFromPoint(195, 700); element; element = element.parentElement) {
      // "rgb(18, 18, 18)" has no fourth number, so alpha becomes 1 and the brightness 18. "rgba(0,
      // 0, 0, 0)" has alpha 0, and the search goes on to the parent.
      const [r = 0, g = 0, b = 0, alpha = 1] = getComputedStyle(element)
        .backgroundColor.match(/[\d.]+/g)!
        .map(Number);
      if (alpha > 0) return (r + g + b) / 3;
    }
    // With no background at all, the page counts as white.
    return 255;
  });

test('a dark choice holds after a reload; the system is followed when nothing else is chosen', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  await keep(page, { app_theme: 'dark' });
  await page.goto('/settings');
  await expect.poll(() => brightness(page)).toBeLessThan(60);
  await page.reload();
  await expect.poll(() => brightness(page)).toBeLessThan(60);

  // Written straight into the open page; the reload below makes the app read it.
  await page.evaluate(() => localStorage.setItem('app_theme', 'system'));
  await page.emulateMedia({ colorScheme: 'light' });
  await page.reload();
  await expect.poll(() => brightness(page)).toBeGreaterThan(200);
  // No reload follows: the open page must change with the system.
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(() => brightness(page)).toBeLessThan(60);
});

test('a theme is taken with Confirm; Cancel keeps the old one and the drawer', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/profile');
  await button(page, 'Settings').click();
  // Waits at the end until the dialog has gone, so that a second call does not press a button of
  // the first.
  const choose = async (answer: string, name = 'Dark Mode') => {
    await page.getByRole('button', { name: 'Dark mode' }).click();
    await page.getByRole('radio', { name }).click();
    await page.getByText(answer).click();
    await expect(page.getByText(answer)).toBeHidden();
  };
  await choose('Cancel');
  // Read once, without waiting, as Cancel should have changed nothing.
  expect(await brightness(page)).toBeGreaterThan(200);
  // Settings is not pressed again, so this works only if Cancel left the drawer open.
  await choose('Confirm');
  await expect.poll(() => brightness(page)).toBeLessThan(60);
  await expect(button(page, 'Log Out')).toBeHidden();
  expect((await stored(page)).app_theme).toBe('dark');

  await button(page, 'Settings').click();
  await choose('Confirm', 'Following System');
  // The emulated system is light unless a test says otherwise, so following it turns the dark page
  // light.
  await expect.poll(() => brightness(page)).toBeGreaterThan(200);
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(() => brightness(page)).toBeLessThan(60);
});

test('every tab tells of its press; the create tab opens one form above the chosen tab', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn();
  await keep(page, GIFT_SEEN);
  await page.goto('/');
  for (const name of ['Chats', 'Community', 'Home', 'Profile']) await tab(page, name).click();
  // Both clicks happen in one go inside the page, before a test step could come between them; a
  // slow double press must not open two forms.
  await tab(page, 'Create').evaluate((element: HTMLElement) => [element.click(), element.click()]);
  await expect(heading(page, 'Create Character')).toBeVisible();
  await button(page, 'Back').click();
  // The create tab opens a form but does not become the chosen tab.
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');

  const presses = ['chatlist_click', 'post_click', 'index_click', 'profile_click', 'create_click'];
  const told = await reported({ page, door }, ...presses);
  // A Set keeps the order of first appearance, so this compares the order of the presses and
  // ignores repeats, such as the second click on Create.
  expect([...new Set(told.map(({ name }) => name))]).toEqual(presses);
  expect(told.at(-1)).toMatchObject({ source: 'firsttab' });
  // Lists must be equally long, so a second AppUgc or any AppCreate would fail.
  expect(await reported({ page, door }, 'AppUgc', 'AppCreate')).toMatchObject([{ name: 'AppUgc' }]);
});

test('the start is timed once', async ({ page, signedIn, door }) => {
  await signedIn();
  await page.goto('/');
  const timings = ['time_to_render', 'time_to_data_ready', 'page_load_time', 'time_to_interactive'];
  const duration_ms = expect.any(Number);
  const told = () => reported({ page, door }, ...timings);
  await expect.poll(told).toHaveLength(4);
  // Keyed by name, because the events may arrive in any order. Four events that fill four names
  // also mean that none came twice.
  expect(Object.fromEntries((await told()).map((event) => [event.name, event]))).toMatchObject({
    time_to_render: { duration_ms, comment: 'first_screen_layout' },
    time_to_data_ready: { duration_ms, perf_source: 'performance' },
    page_load_time: { page_load_ms: expect.any(Number), pagename: 'AppIndex' },
    time_to_interactive: { duration_ms, comment: 'first_screen_after_interactions' },
  });
});
