/*
 * Covers two reading pages of the app, the searchable FAQ and a legal text shown in an iframe.
 * Both tests look at the screen first and then at the requests and analytics events that the visit
 * left behind.
 */
import { expect, test } from '../support/kivotalk';
import { fromDrawer, onProfile } from '../support/profile-steps';
import { button, reported, sentTo } from '../support/steps';

const SEARCH = '/api/go/user/search_faq';

test('the FAQ is searched with the key, cleared, and read', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/faq-lists');
  const first = button(page, 'Am I talking to real people?');
  await expect(first).toBeVisible();
  await button(page, 'Getting started').click();
  // Pressing the section's title folds it and hides the question. The same question becomes
  // visible again after the search is cleared.
  await expect(first).toBeHidden();

  const field = page.getByPlaceholder('Search');
  await field.fill('zeppelin');
  await door('hold', { path: SEARCH });
  await field.press('Enter');
  // Clear is pressed while the search is still held back and must do nothing: the result for the
  // typed word appears and the word stays in the field.
  await button(page, 'Clear').click();
  await door('release', { path: SEARCH });
  await expect(page.getByText('No Result Found')).toBeVisible();
  await expect(field).toHaveValue('zeppelin');
  await button(page, 'Clear').click();
  await expect(first).toBeVisible();
  // Three requests: opening the page, the Enter key and the second Clear. The Clear pressed during
  // the wait sent none, and filling the field sent none either.
  expect((await sentTo(door, SEARCH)).map(({ content }) => content)).toEqual(['', 'zeppelin', '']);
  expect(await reported({ page, door }, 'FAQ_searching')).toMatchObject([{ searchContent: 'zeppelin' }]);

  await button(page, 'What do hearts pay for?').click();
  await expect(page.getByText('Breeze: 1 for each reply')).toBeVisible();
});

test('a legal page tells of itself, names the operator and runs no script', async ({
  page,
  door,
  signedIn,
}) => {
  await onProfile({ page, door, signedIn });
  await fromDrawer(page, 'User Agreements', 'Privacy Policy');
  await expect(page.frameLocator('iframe').getByText('Example Street 1')).toBeAttached();
  // Without `allow-scripts` in the `sandbox` attribute, the browser runs no script inside the
  // frame.
  await expect(page.locator('iframe')).toHaveAttribute('sandbox', '');
  expect(await reported({ page, door }, 'policy', 'app_page_view')).toMatchObject([
    { page: 'AppProfile' },
    { name: 'policy' },
  ]);
  await button(page, 'Back').click();
  await button(page, 'Notifications').click();
  // Gives undefined until the notification request has been made, which is why the check below
  // polls and falls back to an empty object.
  const headers = async () =>
    (await door('calls', { path: '/api/app/notification/getNotificationApiV2' }))[0]?.headers;
  // The request must name the page visited before, here the policy. The check goes through the
  // header values and does not depend on the header's name.
  await expect.poll(async () => Object.values((await headers()) ?? {})).toContain('APP:/policy');
});
