import type { Page } from '@playwright/test';

/** Everything that the app keeps on the device. */
export const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

/** Events wait for company; when the app is left they go at once. */
export const leaveForeground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
