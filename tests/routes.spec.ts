import { expect, test } from './kivotalk';
import { routes } from './routes';

const nobody = '00000000-0000-4000-8000-000000000000';

for (const { address, pageName } of routes({ roleId: nobody, uid: nobody })) {
  test(`opens ${address}`, async ({ page, signedIn, door }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text());
    });
    await signedIn();
    await page.goto(address);
    await expect(page.locator('#root')).not.toBeEmpty();
    if (pageName) {
      // The page's name is sent as an event. Rows wait ten seconds for company, unless the page is left.
      await page.waitForTimeout(300);
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
      await expect.poll(() => eventNames(door), { timeout: 15_000 }).toContain(pageName);
    }
    expect(errors).toEqual([]);
  });
}

async function eventNames(door: (call: string, body: object) => Promise<unknown>) {
  const rows = (await door('received', { kind: 'events' })) as { event_name: string }[];
  return rows.map((row) => row.event_name);
}

test('an unknown address says so and leads home', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/pay');
  await expect(page.getByText('Oops!')).toBeVisible();
  await page.getByText('Go to home screen!').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});
