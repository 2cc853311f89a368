import type { Page } from '@playwright/test';

import { expect } from './kivotalk';
import { button, choosePicture, type Tools } from './steps';

export const roleApi = (name: string) => `/api/go/role/${name}`;

export const textbox = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const addPicture = (page: Page) => choosePicture(page, 'Add picture', 'wren.jpg');

/** Opens a complete draft in the form, from the drafts grid. */
export async function inDraft({ page, door, signedIn }: Tools, fields = {}, user = {}) {
  const { id } = await signedIn(user);
  await door('seed', { kind: 'drafts', userId: id, ...fields });
  await page.goto('/role-drafts');
  await button(page, 'Draft 1').click();
  await expect(textbox(page, 'Name')).toHaveValue('Draft 1');
}

/** Opens the form on a character of the user's own, and gives its id. */
export async function inEdit({ page, door, signedIn }: Tools, fields = {}) {
  const { id } = await signedIn();
  const seeded = { kind: 'characters', userId: id, show_recommend: false, ...fields };
  const [role] = await door<{ id: string }[]>('seed', seeded);
  await page.goto(`/ugc?id=${role!.id}`);
  await expect(textbox(page, 'Name')).toHaveValue('Character 1');
  return role!.id;
}

/** Fills in all that is required but the picture. The tag is typed and left unconfirmed. */
export async function fillForm(page: Page, name: string) {
  await textbox(page, 'Name').fill(name);
  await button(page, 'Female').click();
  await textbox(page, 'Tagline').fill('She delivers unsent letters.');
  await textbox(page, 'Public Info').fill('[Occupation]: Postwoman of the marshes');
  await textbox(page, 'Personality').fill('Cheerful.');
  await textbox(page, 'First Message').fill('A letter for {{user}}!');
  await textbox(page, 'Tag').fill('Letters');
}
