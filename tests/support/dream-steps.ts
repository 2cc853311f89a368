import type { Page } from '@playwright/test';

import { prepareChat, type ChatSetup } from './chat-steps';
import { expect } from './kivotalk';
import { button, seen, type Tools } from './steps';

export const dreamApi = (name: string) => `/api/go/dream/${name}`;

export const drawButton = (page: Page) => seen(page, 'draw-dream');
export const confirmButton = (page: Page) => page.getByRole('dialog').getByTestId('draw-dream');

/** A conversation with so many past dreams. The app is not opened yet. */
export async function withDreams(
  tools: Tools,
  count: number,
  setup: ChatSetup & { unfinished?: boolean } = {},
) {
  const { unfinished, ...chatSetup } = setup;
  const chat = await prepareChat(tools, { messages: 3, ...chatSetup });
  const ids = await tools.door<string[]>('seed', { kind: 'dreams', convId: chat.convId, count, unfinished });
  const query = `roleId=${chat.roleId}&convId=${chat.convId}`;
  return { ...chat, ids, query, home: `/dream-index?${query}`, history: `/dream-history?${query}` };
}

/** Opens the dream home and waits until its button shows a price. */
export async function onDreamHome(...given: Parameters<typeof withDreams>) {
  const [{ page }] = given;
  const dreams = await withDreams(...given);
  await page.goto(dreams.home);
  await expect(drawButton(page)).toBeEnabled();
  return dreams;
}

/** Picks a card, turns it over, and goes on to the dream. */
export async function revealCard(page: Page) {
  await button(page, 'Card 2').click();
  await button(page, 'Tap to flip').click();
  await button(page, 'Tap to continue').click();
}
