import type { Page } from '@playwright/test';

import { storedSession, userOf } from './device';
import { expect, type Door } from './kivotalk';
import { button, drag, seen, type Tools } from './steps';

export const BILL = '/api/app/pay/createBillApi';
export const PAYMENT = '/api/go/pay/process_payment';
export const PACK = '400 ♥: €1.99';
export const DAY = 24 * 3600_000;

export const balance = (page: Page) => seen(page, 'heart-balance');

/** The balance as the service holds it. */
export const heartsHeld = async (door: Door) => (await door('user', { email: 'ann@example.com' })).messages;

/** Somebody with 100 hearts, on that tab of the hearts page. */
export async function onHeartsPage({ page, signedIn }: Tools, type: 'store' | 'reward', fields = {}) {
  const person = await signedIn({ messages: 100, ...fields });
  await page.goto(`/messages?type=${type}`);
  await expect(page.getByText(type === 'store' ? 'heart packs' : 'Daily check-in')).toBeVisible();
  return person;
}

/** The store's sheet and the advertisement are dialogs of the browser itself. */
export const standIn = (page: Page) => page.locator('dialog');

export const choose = (page: Page, choice: string) =>
  standIn(page).getByText(choice, { exact: true }).click();

export async function buy(page: Page, offer = PACK, choice = 'Buy') {
  await button(page, offer).click();
  await choose(page, choice);
}

export async function sumOfHistory(page: Page) {
  const { access_token, refresh_token } = await storedSession(page);
  const headers = { 'Authorization-Token': access_token, 'Refresh-Token': refresh_token };
  let sum = 0;
  for (const type of ['earned', 'usage']) {
    const data = { type, page: 1, pageSize: 20 };
    const reply = await page.request.post('/api/app/user/getKivoHistory', { headers, data });
    for (const row of (await reply.json()).data.kivo_history) sum += Number(row.num_string);
  }
  return sum;
}

/** The page shows that many hearts; the service and both tabs of the history agree. */
export async function expectHearts(
  { page, door }: Pick<Tools, 'page' | 'door'>,
  total: number,
  email = 'ann@example.com',
) {
  await expect(balance(page)).toHaveText(String(total));
  expect([(await door('user', { email })).messages, await sumOfHistory(page)]).toEqual([total, total]);
}

/** The app's record of the user, the service and the heart history agree on the balance. */
export async function expectBalance({ page, door }: Tools, total: number) {
  const inApp = async () => (await userOf(page)).messages;
  await expect.poll(() => heartsHeld(door)).toBe(total);
  await expect.poll(inApp).toBe(total);
  expect(await sumOfHistory(page)).toBe(total);
}

export const unfinished = (door: Door, userId: string) => door<unknown[]>('purchase', { userId });

export const reports = async (door: Door, title: string) =>
  (await door('received', { kind: 'reports' })).filter((report) => report.title === title);

/** Drags the list downwards, beginning at a text near its top. */
export async function pullDown(page: Page, text: string) {
  // An earlier drag has marked the text, and the browser would carry that away instead.
  await page.evaluate(() => getSelection()?.removeAllRanges());
  const { x, y } = (await page.getByText(text, { exact: true }).first().boundingBox())!;
  await drag(page, [x + 4, y + 4], [0, 140]);
}

/** Two taps before any reply can be there. */
export const tapTwice = (page: Page, name: string) =>
  button(page, name).evaluate(async (element: HTMLElement) => {
    element.click();
    await Promise.resolve();
    element.click();
  });

/** While the spinner fades, its notice is on the way to the page below and stands there twice. */
export async function closeNotice(page: Page) {
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByRole('alert')).toHaveCount(1);
  await button(page, 'Close').click();
  await expect(page.getByRole('alert')).toHaveCount(0);
}
