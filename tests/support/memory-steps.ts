/*
 * Opens a chat and gives its conversation memories. The memories need the conversation's id, so
 * they are seeded when the chat page is already open; inMemories goes to their screen only
 * afterwards.
 */
import type { Page } from '@playwright/test';

import { fromActionBar, inChat, type ChatSetup } from './chat-steps';
import { keep } from './kivotalk';
import { button, seen, type Tools } from './steps';

export const memoryApi = (name: string) => `/api/app/memory/${name}Api`;

export interface MemorySetup extends ChatSetup {
  /** Newest first. */
  memories?: { content: string; daysAgo?: number; tag?: 'important' }[];
  /**
   * Handed to the seed as it is, undefined when left out.
   */
  slots?: number;
  /** The device has not shown the intro yet. */
  isFirstVisit?: boolean;
}

/** An open chat whose conversation has these memories. */
export async function withMemories(
  tools: Tools,
  { memories, slots, isFirstVisit, ...setup }: MemorySetup = {},
) {
  // Must come before inChat, which loads the page: the entry is written by a script that runs at
  // page start.
  if (!isFirstVisit) await keep(tools.page, { DISPLAY_MEMORY_DIALOG: 'Y' });
  const chat = await inChat(tools, setup);
  await tools.door('seed', { kind: 'memories', userId: chat.userId, convId: chat.convId, memories, slots });
  return chat;
}

export async function inMemories(tools: Tools, setup?: MemorySetup) {
  const chat = await withMemories(tools, setup);
  await fromActionBar(tools.page, 'Memory');
  return chat;
}

export const cards = (page: Page) => seen(page, 'memory');
export const memoryField = (page: Page) => page.getByRole('textbox', { name: /^You can add anything/ });

export async function fromMemoryMenu(page: Page, text: string, entry: string) {
  // The text picks the card, so it should occur in one card only.
  await button(cards(page).filter({ hasText: text }), 'More').click();
  await page.getByRole('menuitem', { name: entry }).click();
}
