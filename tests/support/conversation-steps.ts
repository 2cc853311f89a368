import type { Locator, Page } from '@playwright/test';

import { expect } from './kivotalk';
import { button, drag, scrollUntil, type Tools } from './steps';

interface SeededChat {
  conv_id: string;
  role_id: string;
  role_name: string;
}

export const chatApi = (name: string) => `/api/app/chat/${name}`;

/** A signed-in person with one conversation each with so many characters, latest first. */
export async function withChats({ signedIn, door }: Tools, count: number, unread: number[] = []) {
  const { id: userId } = await signedIn({ messages: 100, meal_status: 'standard' });
  await door('seed', { kind: 'personas', userId });
  return { userId, chats: await door<SeededChat[]>('seed', { kind: 'chats', userId, count, unread }) };
}

export async function swipeOpen(page: Page, row: Locator) {
  await row.hover();
  const { y, height } = (await row.boundingBox())!;
  await drag(page, [300, y + height / 2], [-200, 0]);
  await expect(button(row, 'Remove')).toBeInViewport({ ratio: 0.95 });
}

/** Chooses an entry in the menu of a row. */
export async function choose(page: Page, row: Locator, entry: string) {
  await button(row, 'More').click();
  await page.getByRole('menuitem', { name: entry }).click();
}

/** Scrolls a recycling list until `last` is in sight. Gives the texts of all rows that came by. */
export async function readToEnd(page: Page, rows: Locator, last: Locator): Promise<string[]> {
  const texts = new Set<string>();
  const look = async () => {
    const isEnd = await last.isVisible();
    for (const text of await rows.allInnerTexts()) texts.add(text);
    expect(isEnd).toBe(true);
  };
  await look().catch(() => scrollUntil(page, look, 400));
  await last.scrollIntoViewIfNeeded();
  return [...texts];
}
