/** What journeys of every area look for and do. */
import type { Locator, Page } from '@playwright/test';

import type { EventRow } from '../../src/core/track-queue';
import { expect, type Door, type Kivotalk } from './kivotalk';

export type Tools = Kivotalk & { page: Page };

/** Covered chat pages stay in the document; a person sees the one in front. */
export const seen = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

export const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true });

export const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** What the calls to a path have carried so far. */
export const sentTo = async (door: Door, path: string) =>
  (await door('calls', { path })).map(({ body }) => body as Record<string, unknown>);

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export const OFFLINE = 'Sorry, your network seems to be unstable.';

export const REFUSED = 'Service exception. Try again later.';

/** Name and parameters of the analytics events with these names so far, whether delivered or still waiting. */
export async function reported({ page, door }: Pick<Tools, 'page' | 'door'>, ...names: string[]) {
  const waiting: { row: EventRow }[] = JSON.parse(
    await page.evaluate(() => localStorage.getItem('@track_queue') ?? '[]'),
  );
  const rows = [...(await door('received', { kind: 'events' })), ...waiting.map(({ row }) => row)];
  return [...new Map(rows.map((row) => [row.eventId, row])).values()]
    .filter(({ eventName }) => names.includes(eventName))
    .map(({ eventName, eventParam }): Record<string, unknown> => ({ name: eventName, ...eventParam }));
}

export async function drag(page: Page, [x, y]: [number, number], [right, down]: [number, number]) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + right, y + down, { steps: 8 });
  await page.mouse.up();
}

/** Scrolls the list in the middle of the screen, a stretch at a time, until `check` holds. */
export async function scrollUntil(page: Page, check: () => Promise<unknown>, by = 700) {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, by);
    await check();
  }).toPass({ intervals: [100] });
}

export const scrollTo = (page: Page, target: Locator, by?: number) =>
  scrollUntil(page, () => expect(target).toBeInViewport({ timeout: 100 }), by);

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export const openTab = (page: Page, name: string) => tab(page, name).click();

/** Fills in and sends the e-mail form, whatever comes of it. */
export async function signInWithPassword(page: Page, email: string, password: string) {
  await page.getByPlaceholder('Enter your email').fill(email);
  await page.getByPlaceholder('Enter your password').fill(password);
  await page.getByTestId('email-submit').click();
}

/** Presses the button that opens the library, and picks a file there: by its path, or a sample picture by its name. */
export async function choosePicture(page: Page, label: string, sample: string) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, label).click()]);
  await chooser.setFiles(sample.includes('/') ? sample : `service/sample/pictures/${sample}`);
}
