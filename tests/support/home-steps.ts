import type { Page } from '@playwright/test';

import { expect, type Door } from './kivotalk';
import { button, drag, sentTo, type Tools } from './steps';

export const FEED = '/api/app/role/searchRolesApi';
export const BANNERS = '/api/go/role/get_banner';
export const FOLLOW = '/api/app/user/appFollowApi';
/** The sample character that is recommended first. */
export const FIRST = 'Juno Park';

export const pagesAsked = async (door: Door, path = FEED) =>
  (await sentTo(door, path)).map(({ page }) => page);

/** A signed-in person before the recommended characters. */
export async function atHome({ page, signedIn }: Tools, fields?: Record<string, unknown>) {
  const person = await signedIn(fields);
  await page.goto('/');
  await expect(button(page, FIRST)).toBeVisible();
  return person;
}

/** Another user who has made so many characters, "Character 1" first; `fields` count for all of them. */
export async function makerOf(door: Door, count: number, fields: object = {}) {
  const { id } = await door('user', { email: 'maker@example.com' });
  const roles = await door<{ id: string }[]>('seed', { kind: 'characters', userId: id, count, ...fields });
  return { id, roleId: roles[0]!.id };
}

export const pullDown = (page: Page) => drag(page, [195, 260], [0, 200]);

/** What a tap on a notification does in the running app. */
export const tapNotification = (page: Page, toRouter: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('notificationtap', { detail })), { toRouter });

/** Chooses another language on its screen, which then closes. */
export async function chooseLanguage(page: Page, name: string) {
  await tapNotification(page, '/language-setting');
  await page.getByText(name, { exact: true }).click();
  await page.getByTestId('language-confirm').click();
  await expect(page.getByTestId('language-confirm')).toBeHidden();
}

/** Stops the page's clock, so that no carousel turns by itself while a busy machine takes its time. */
export async function stopClock(page: Page) {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
}

/** Sideways, under a stopped clock: a press begins only when a moment has passed. */
export async function swipe(page: Page, [x, y]: [number, number], right: number) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.clock.runFor(100);
  await page.mouse.move(x + right, y, { steps: 8 });
  await page.mouse.up();
}
