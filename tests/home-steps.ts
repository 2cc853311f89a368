import type { Locator, Page } from '@playwright/test';

import type { EventRow } from '../src/core/track-queue';
import type { Tools } from './chat-steps';
import { expect, type Door } from './kivotalk';

export const FEED = '/api/app/role/searchRolesApi';
export const BANNERS = '/api/go/role/get_banner';
export const FOLLOW = '/api/app/user/appFollowApi';
export const OFFLINE = 'Sorry, your network seems to be unstable.';
export const REFUSED = 'Service exception. Try again later.';
/** The sample character that is recommended first. */
export const FIRST = 'Juno Park';

export const named = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const homeTab = (page: Page, name: string) => page.getByRole('tab', { name });

export const sent = async (door: Door, path: string) =>
  (await door('calls', { path })).map(({ body }) => body as Record<string, unknown>);
export const pagesAsked = async (door: Door, path = FEED) => (await sent(door, path)).map(({ page }) => page);

/** A signed-in person before the recommended characters. */
export async function atHome({ page, signedIn }: Tools, fields?: Record<string, unknown>) {
  const person = await signedIn(fields);
  await page.goto('/');
  await expect(named(page, FIRST)).toBeVisible();
  return person;
}

/** Another user who has made so many characters, "Character 1" first; `fields` count for all of them. */
export async function makerOf(door: Door, count: number, fields: object = {}, name = 'maker') {
  const { id } = await door('user', { email: `${name}@example.com` });
  const roles = await door<{ id: string }[]>('seed', { kind: 'characters', userId: id, count, ...fields });
  return { id, roleId: roles[0]!.id };
}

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

export const pullDown = (page: Page) => drag(page, [195, 260], [0, 200]);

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

/** What a tap on a notification does in the running app. */
export const tapNotification = (page: Page, toRouter: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('notificationtap', { detail })), { toRouter });
