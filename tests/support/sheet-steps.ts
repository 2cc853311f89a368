import type { Locator, Page } from '@playwright/test';

import { inChat, prepareChat, rows, send, type ChatSetup } from './chat-steps';
import { expect } from './kivotalk';
import { button, type Tools } from './steps';

/** Whom `prepareChat` talks to. */
export const CHARACTER = 'Isolde Vane';

/** Opens the chat's settings and presses the row that begins with these words. */
export async function fromSettings(page: Page, row: string) {
  await button(page, 'Chat settings').click();
  await page.getByRole('button', { name: new RegExp(`^${row}`) }).click();
}

/** What the system's back button is to a popup on Android. */
export async function backFromPopup(page: Page, popup: Locator) {
  // A popup hears it only once it has faded in, which is when it gets its role.
  await expect(page.getByRole('dialog').filter({ has: popup })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(popup).toBeHidden();
}

/** The send after eight replies brings the offer to somebody without a plan. */
export async function withOffer(tools: Tools, user?: ChatSetup['user']) {
  const chat = await inChat(tools, { messages: 17, user: { meal_status: 'none', ...user } });
  await send(tools.page, 'One more');
  await expect(tools.page.getByText('Watch Ads')).toBeVisible();
  return chat;
}

/** The tenth reply asks for a rating; the chat is opened from the chats tab and left by its arrow. */
export async function leavingToRate(tools: Tools) {
  const { page } = tools;
  const chat = await prepareChat(tools, { messages: 19 });
  await page.goto('/chat-history');
  await page.getByText(CHARACTER).click();
  await expect(rows(page).last()).toBeVisible();
  await send(page, 'Good night');
  await button(page, 'Back').click();
  await expect(page.getByText('Rate your conversation')).toBeVisible();
  return chat;
}
