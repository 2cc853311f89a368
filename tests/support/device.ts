import type { Page } from '@playwright/test';

/** Everything that the app keeps on the device. */
export const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

/** The tokens of whoever is signed in. */
export const storedSession = async (page: Page): Promise<{ access_token: string; refresh_token: string }> =>
  JSON.parse((await stored(page)).SUPABASE_STORAGE_KEY!);

/** Events wait for company; when the app is left they go at once. */
export const leaveForeground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
