import type { Page } from '@playwright/test';

import { expect, keep } from './kivotalk';
import { button, seen, type Tools } from './steps';

export const POST_API = '/api/go/post/';

export const lockedCards = (page: Page) => seen(page, 'locked-post');
export const openCards = (page: Page) => seen(page, 'post');
export const dialog = (page: Page) => page.getByRole('dialog');
export const postField = (page: Page) => page.getByPlaceholder('Only bots can see your post');

export const GIFT_SEEN = { WELCOME_GIFT_SHOW_0: 'WELCOME_GIFT_SHOW_0' };

/** Signs in somebody with 100 hearts who has seen the welcome gift and the posting rules. */
export async function member(
  { page, signedIn, door }: Tools,
  { connections = 0, ...fields }: Record<string, unknown> = {},
) {
  await keep(page, { ...GIFT_SEEN, CREATE_POST_RULE_NOT_SHOW_KEY: 'Y' });
  const { id: userId } = await signedIn({ messages: 100, ...fields });
  const seed = <Reply = string[]>(kind: string, more: object = {}) =>
    door<Reply>('seed', { kind, userId, ...more });
  await seed('connections', { count: connections });
  return { userId, seed };
}

/** Saves the first so many candidates as the circle, from the feed; gives their names. */
export async function chooseCircle(page: Page, count: number) {
  await button(page, 'Who can post').click();
  const names: string[] = [];
  for (let place = 0; place < count; place++) {
    const row = dialog(page).getByRole('checkbox').nth(place);
    await row.click();
    names.push((await row.innerText()).split('\n')[0]!);
  }
  await button(page, 'Save').click();
  await expect(dialog(page)).toBeHidden();
  return names;
}
