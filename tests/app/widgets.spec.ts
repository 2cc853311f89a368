/*
 * Tests three pieces of the interface: the wheel that picks an age, the ID card that is saved as a
 * picture, and links that are tapped twice. The first two groups each have their own open helper,
 * which ends only when the sheet or card is really there. Results are read from the screen, from
 * the calls that door recorded, or from the downloaded file. The double-tap tests are generated
 * from a table of ways to tap.
 */
import { readFileSync } from 'node:fs';

import type { Locator, Page } from '@playwright/test';

import { expect, keep, test, type Kivotalk } from '../support/kivotalk';

test.describe('the wheel', () => {
  const SAVE = '/api/app/user/updateUserAgeApi';
  const age = (page: Page) => page.getByRole('button', { name: /^Age/ });
  const marked = (page: Page) => page.getByRole('radio', { checked: true });

  async function open(page: Page) {
    // A sheet closed just before may still be on its way out. Without this check the hover below
    // could land on the old wheel instead of the new one.
    await expect(page.getByTestId('wheel')).toBeHidden();
    await age(page).click();
    // Waits until the sheet has risen.
    await page.getByTestId('wheel').hover();
  }

  test('opens on the chosen row, and turns by tap and by the mouse wheel', async ({ page, signedIn }) => {
    await signedIn({ age: 40 });
    await page.goto('/settings');
    await open(page);
    await expect(marked(page)).toHaveText('40');
    await page.getByRole('radio', { name: '42' }).click();
    await page.getByText('Confirm').click();
    await expect(age(page)).toHaveText(/42/);

    await open(page);
    // The wheel event goes to wherever the pointer is, and the hover in open has left it over the
    // wheel. Three steps of 48 pixels upwards turn 42 into 39, one row for each step.
    await page.mouse.wheel(0, -3 * 48);
    await expect(marked(page)).toHaveText('39');
    await page.getByText('Confirm').click();
    await expect(age(page)).toHaveText(/39/);
  });

  test('forgets a turn on Cancel; untouched, it confirms what was chosen', async ({
    page,
    signedIn,
    door,
  }) => {
    await signedIn({ age: 40 });
    await page.goto('/settings');
    await open(page);
    await page.getByRole('radio', { name: '41' }).click();
    await page.getByText('Cancel').click();
    await open(page);
    await page.getByText('Confirm').click();
    // Comparing the whole list proves two things: the turn to 41 was never sent, and the
    // confirmation sent exactly one call, with 40.
    await expect.poll(() => door('calls', { path: SAVE })).toMatchObject([{ body: { userAge: 40 } }]);
  });

  test('with nothing chosen and no turn, confirms nothing', async ({ page, signedIn, door }) => {
    await signedIn({ age: 0 });
    await page.goto('/settings');
    await open(page);
    await page.getByText('Confirm').click();
    // The sheet has to be gone before the calls are read, so that the press on Confirm has been
    // handled.
    await expect(page.getByTestId('wheel')).toBeHidden();
    expect(await door('calls', { path: SAVE })).toEqual([]);
  });
});

test.describe('the ID card', () => {
  async function open(page: Page, { signedIn, door }: Kivotalk) {
    await signedIn();
    await page.goto(`/role/${(await door('sample')).roleId}`);
    await page.getByLabel('Share').click();
    await page.getByText('ID Card').click();
    await expect(page.getByText('CREATION DATE')).toBeVisible();
  }

  test('is saved once, as a picture of the card alone', async ({ page, signedIn, door }) => {
    // Holds promises, since the path of a download is known only when the file is complete. The
    // listener is added before Save is pressed, or the event could be missed.
    const files: Promise<string>[] = [];
    page.on('download', (download) => files.push(download.path()));
    await open(page, { signedIn, door });
    await page.getByRole('button', { name: 'Save' }).dblclick();
    await expect(page.getByText('CREATION DATE')).toBeHidden();
    await expect(page.getByText('Saved to gallery')).toBeVisible();

    await expect.poll(() => files).toHaveLength(1);
    const picture = readFileSync(await files[0]!);
    // In a PNG file the width stands at byte 16 and the height at byte 20, both as big-endian
    // 32-bit numbers. The card of 308 by 194 is drawn at three times its size, so 924 by 582 is
    // expected; a picture of the whole screen would have other measures.
    expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([308 * 3, 194 * 3]);
    // An empty or one-coloured picture would pack into a few thousand bytes.
    expect(picture.length).toBeGreaterThan(50_000);
  });

  test('without the permission gives a notice and no file', async ({ page, signedIn, door }) => {
    let files = 0;
    page.on('download', () => files++);
    await keep(page, { gallery_permission: 'refused' });
    await open(page, { signedIn, door });
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('CREATION DATE')).toBeHidden();
    await expect(page.getByText('Permission required')).toBeVisible();
    // Read after the notice has appeared, because a count taken right after the press would be
    // zero in any case.
    expect(files).toBe(0);
  });
});

/**
 * The two ways differ in timing. A double click delivers its clicks one after the other, while two
 * calls of click within one callback run back to back, so no timer or awaited step of the page
 * comes in between.
 */
const DOUBLE_TAPS = {
  'one after the other': (button: Locator) => button.dblclick(),
  'both at once, as on a busy phone': (button: Locator) =>
    button.evaluate((element: HTMLElement) => [element.click(), element.click()]),
};

for (const [how, tapTwice] of Object.entries(DOUBLE_TAPS))
  test(`two taps open one page: ${how}`, async ({ page, signedIn }) => {
    await signedIn();
    await page.goto('/settings');
    await tapTwice(page.getByText('Gender Preference'));
    await expect(page).toHaveURL(/gender-preference/);
    // One step back must reach the settings. Had the two taps opened two pages, the address would
    // still be that of the preference page.
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL(/settings/);
  });
