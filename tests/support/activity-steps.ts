import type { Page } from '@playwright/test';

import { expect } from './kivotalk';
import { button, choosePicture, type Tools } from './steps';

/** Somebody who has written to that many characters, on the interview's page. */
export async function atInterview({ page, door, signedIn }: Tools, count: number, fields = {}) {
  const { id: userId } = await signedIn({ user_name: 'Ann', messages: 100, ...fields });
  const roles = await door<{ id: string }[]>('seed', { kind: 'characters', userId, count });
  for (const { id } of roles) await door('chat', { userId, roleId: id, messages: 3 });
  await page.goto('/activity-review');
  return { userId };
}

export const addPicture = (page: Page, label = 'Screenshot') =>
  choosePicture(page, label, 'assets/app/favicon.png');

/** Marks a row of the open picker and confirms it. */
export async function pick(page: Page, name: string) {
  await page
    .getByRole('radio')
    .filter({ has: page.getByText(name, { exact: true }) })
    .click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Confirm')).toBeHidden();
}
