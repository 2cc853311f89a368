/*
 * Holds the table PAGE_NAMES against the route files, then opens each address in it. A page passes
 * when it draws something, reports its name where the table has one, and logs no error.
 */
import { readdirSync } from 'node:fs';

import { expect, test } from '../support/kivotalk';
import { filled, PAGE_NAMES } from '../support/routes';
import { reported } from '../support/steps';

test('every route file has its line in the table', () => {
  // Names that begin with "_" or "+" are left out, such as _layout.tsx, since they are no pages of
  // their own.
  const files = readdirSync('src/app', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(^|\/)[^_+][^/]*\.tsx$/.test(file),
  );
  // "chat/index.tsx" becomes "/chat". A bare "index.tsx" has nothing before its slash, so the last
  // replacement turns "/index" into "/".
  const addresses = files.map((file) =>
    `/${file.replace(/\.tsx$/, '')}`.replace(/(.)\/index$/, '$1').replace(/^\/index$/, '/'),
  );
  expect(addresses.sort()).toEqual(Object.keys(PAGE_NAMES).sort());
});

for (const [address, pageName] of Object.entries(PAGE_NAMES)) {
  test(`opens ${address}`, async ({ page, signedIn, door }) => {
    const errors: string[] = [];
    // Listening starts before the page is opened, so errors during loading count as well.
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text());
    });
    await signedIn();
    await page.goto(filled(address, await door('sample')));
    // Without its parameters a page may show no more than its back arrow.
    const root = page.locator('#root');
    await expect(root.getByText(/\S/).or(root.getByRole('button')).first()).toBeAttached();
    // A page tells its name in an event.
    if (pageName) await expect.poll(() => reported({ page, door }, pageName)).not.toEqual([]);
    expect(errors).toEqual([]);
  });
}

test('an unknown address says so and leads home', async ({ page, signedIn, door }) => {
  await signedIn();
  await page.goto('/pay');
  await expect(page.getByText('Oops!')).toBeVisible();
  // The address is not in the table, so the page reports this name, and once only.
  await expect.poll(() => reported({ page, door }, '+not-found')).toHaveLength(1);
  await page.getByText('Go to home screen!').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});
