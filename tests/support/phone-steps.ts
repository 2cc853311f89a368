/*
 * Both helpers start from the action bar, so a chat must be open; neither waits for the screen it
 * opens.
 */
import type { Page } from '@playwright/test';

import { fromActionBar } from './chat-steps';
import { button } from './steps';

export async function checkPhone(page: Page) {
  await fromActionBar(page, 'Phone');
  await button(page, 'Check').click();
}

export async function openPhoneHistory(page: Page) {
  await fromActionBar(page, 'Phone');
  await page.getByRole('link', { name: 'history' }).click();
}
