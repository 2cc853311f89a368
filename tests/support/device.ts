import type { Page } from '@playwright/test';

/** Everything that the app keeps on the device. */
export const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

/** The tokens of whoever is signed in. */
export const storedSession = async (page: Page): Promise<{ access_token: string; refresh_token: string }> =>
  JSON.parse((await stored(page)).SUPABASE_STORAGE_KEY!);

/** The app's record of whoever is signed in. */
export const userOf = async (page: Page) => JSON.parse((await stored(page)).kivotalk_user_infos ?? 'null');

/** Events wait for company; when the app is left they go at once. */
export const leaveForeground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
