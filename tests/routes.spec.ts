/*
 * Keeps the table `PAGE_NAMES` in step with the route files, then opens each address in it and
 * expects content, no errors and, where the table gives a name, an event carrying it. A last test
 * covers an address that has no page.
 */
import { readdirSync } from 'node:fs';

import { leaveForeground } from './device';
import { expect, test, type Door } from './kivotalk';
import { filled, PAGE_NAMES } from './routes';

test('every route file has its line in the table', () => {
  const files = readdirSync('src/app', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(^|\/)[^_+][^/]*\.tsx$/.test(file),
  );
  // "chat/index.tsx" becomes "/chat/index" and then "/chat". The root "index.tsx" has nothing
  // before its slash, so the last replacement turns it into "/".
  const addresses = files.map((file) =>
    `/${file.replace(/\.tsx$/, '')}`.replace(/(.)\/index$/, '$1').replace(/^\/index$/, '/'),
  );
  expect(addresses.sort()).toEqual(Object.keys(PAGE_NAMES).sort());
});

for (const [address, pageName] of Object.entries(PAGE_NAMES)) {
  test(`opens ${address}`, async ({ page, signedIn, door }) => {
    const errors: string[] = [];
    // Both listeners are set before the page opens, so errors during its start are caught too.
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text());
    });
    await signedIn();
    await page.goto(filled(address, await door('sample')));
    await expect(page.locator('#root')).not.toBeEmpty();
    // A page tells its name in an event.
    if (pageName)
      await expect(async () => {
        // Repeated on each try, because the event may not have arrived after the first.
        await leaveForeground(page);
        expect(await eventNames(door)).toContain(pageName);
      }).toPass({ intervals: [200], timeout: 15_000 });
    expect(errors).toEqual([]);
  });
}

async function eventNames(door: Door) {
  return (await door('received', { kind: 'events' })).map((row) => row.eventName);
}

test('an unknown address says so and leads home', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/pay');
  await expect(page.getByText('Oops!')).toBeVisible();
  await page.getByText('Go to home screen!').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});
