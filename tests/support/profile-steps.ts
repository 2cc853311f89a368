import type { Page } from '@playwright/test';

import { expect } from './kivotalk';
import { button, choosePicture, type Tools } from './steps';

export const TRY_LATER = 'Please try again later.';

/** A signed-in person on the profile tab, with so many rows of each seed's kind. */
export async function onProfile(
  { page, door, signedIn }: Tools,
  seeds: Record<string, number> = {},
  fields?: Record<string, unknown>,
) {
  const person = await signedIn(fields);
  for (const [kind, count] of Object.entries(seeds))
    // A recommended character could not be deleted.
    await door('seed', {
      kind,
      userId: person.id,
      count,
      ...(kind === 'characters' && { show_recommend: false }),
    });
  await page.goto('/profile');
  await expect(button(page, 'Creator Center')).toBeVisible();
  return person;
}

export const drawer = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Log Out' });

/** Opens the profile tab's settings and presses these rows, one after the other. */
export async function fromDrawer(page: Page, ...rows: string[]) {
  await button(page, 'Settings').click();
  for (const row of rows) await button(drawer(page), row).click();
}

export async function attach(page: Page, sample: string) {
  await choosePicture(page, 'Attachment', sample);
  await expect(page.getByText(sample)).toBeVisible();
}
