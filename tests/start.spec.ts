/*
 * Checks which language and theme the app starts with and what it keeps of them on the device.
 * Language tests read the stored key after the login page has opened. Theme tests measure the
 * background's brightness in the page, so they judge what is painted as well as what is stored.
 */
import type { Page } from '@playwright/test';

import { stored } from './device';
import { expect, keep, test } from './kivotalk';

const language = 'app_language';

test.describe('language', () => {
  const kept = async (page: Page) => (await stored(page))[language];

  test.describe(() => {
    test.use({ locale: 'de-DE' });
    test('a German device starts in German and stays there', async ({ page, browser, baseURL, door }) => {
      await door('reset');
      await page.goto('/login');
      await expect.poll(() => kept(page)).toBe('de');
      // A second context with the first one's storage acts as the same device after its system
      // language changed to English.
      const english = await browser.newContext({
        baseURL,
        locale: 'en-US',
        storageState: await page.context().storageState(),
      });
      const later = await english.newPage();
      await later.goto('/login');
      // The stored value is already 'de' before the app runs, so the check has to wait until the
      // app has rendered and could have overwritten it.
      await expect(later.locator('#root')).not.toBeEmpty();
      expect(await kept(later)).toBe('de');
      await english.close();
    });
  });

  test('an English device keeps nothing, so that it can follow a later change', async ({ page }) => {
    await page.goto('/login');
    // A missing key would pass at once. Waiting for content gives the app its chance to write one.
    await expect(page.locator('#root')).not.toBeEmpty();
    expect(await kept(page)).toBeUndefined();
  });

  test('a language that the app no longer speaks becomes English', async ({ page }) => {
    await keep(page, { [language]: 'xx' });
    await page.goto('/login');
    await expect.poll(() => kept(page)).toBe('en');
  });
});

/** Brightness of the middle of the screen, from 0 to 255. */
const brightness = (page: Page) =>
  page.evaluate(() => {
    // Starts at the element at x 195, y 700 and climbs to its ancestors until one has a background
    // that is not fully transparent.
    for (let element = document.elementFromPoint(195, 700); element; element = element.parentElement) {
      // Browsers give 'rgb(30, 30, 30)' without an alpha, which then counts as 1, and the result
      // is 30. 'rgba(0, 0, 0, 0)' has alpha 0, so the parent is tried.
      const [r = 0, g = 0, b = 0, alpha = 1] = getComputedStyle(element)
        .backgroundColor.match(/[\d.]+/g)!
        .map(Number);
      if (alpha > 0) return (r + g + b) / 3;
    }
    // Nothing up to the root paints a background, so the browser's white canvas shows.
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

  // Replaces the dark choice in the open page's storage; the reload then starts from 'system'.
  await page.evaluate(() => localStorage.setItem('app_theme', 'system'));
  await page.emulateMedia({ colorScheme: 'light' });
  await page.reload();
  await expect.poll(() => brightness(page)).toBeGreaterThan(200);
  // No reload here: the running app has to follow the system's change by itself.
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(() => brightness(page)).toBeLessThan(60);
});

test('a theme is taken with Confirm, not with Cancel', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/profile');
  const choose = async (answer: string) => {
    await page.getByRole('button', { name: 'Dark mode' }).click();
    await page.getByRole('radio', { name: 'Dark Mode' }).click();
    await page.getByText(answer).click();
    // The dialog has to be gone before brightness is measured, as it could cover the measured
    // point.
    await expect(page.getByText(answer)).toBeHidden();
  };
  await choose('Cancel');
  expect(await brightness(page)).toBeGreaterThan(200);
  await choose('Confirm');
  await expect.poll(() => brightness(page)).toBeLessThan(60);
  expect((await stored(page)).app_theme).toBe('dark');
});
