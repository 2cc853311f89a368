/*
 * Checks in the browser how role drafts are saved, reopened, deleted and turned into characters.
 * The tests steer the server through door, which seeds rows, queues a failing reply, or holds a
 * reply until it is released, while the page is driven through shared helpers. The result is
 * mostly read from the count in the Drafts heading, so that number stands for what the server has
 * stored.
 */
import type { Page } from '@playwright/test';

import { inDraft, roleApi, textbox } from '../support/creation-steps';
import { expect, test } from '../support/kivotalk';
import { button, heading, OFFLINE, REFUSED, seen, sentTo, words } from '../support/steps';

const SAVE = roleApi('create_update_role_draft');

const expectDrafts = (page: Page, count: number) =>
  expect(heading(page, `Drafts (${count}/30)`)).toBeVisible();

async function leaveWith(page: Page, name: string) {
  await textbox(page, 'Name').fill(name);
  await button(page, 'Back').click();
}

test('leaving asks only after a change, and a slow save makes one draft', async ({
  page,
  door,
  signedIn,
}) => {
  await signedIn();
  await page.goto('/');
  const toForm = page.getByTestId('tab-create');
  await toForm.click();
  await textbox(page, 'Name').fill('Wren');
  // The name was typed and is now cleared again, so the form equals its start and Back must leave
  // without a dialog. A dialog here would stop the next click on the tab.
  await leaveWith(page, '');
  await toForm.click();
  await leaveWith(page, 'Wren');

  await door('next', { path: SAVE, code: 500, msg: 'Not now.' });
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog').getByText('Not now.')).toBeVisible();
  // The hold must stand before the double click, so that the second click falls while the first
  // save is still unanswered.
  await door('hold', { path: SAVE });
  await button(page, 'Save').dblclick();
  await expect(button(page, 'Don’t Save')).toBeDisabled();
  await button(page, 'Close').click();
  await door('release', { path: SAVE });
  await expect(words(page, 'Your edits have been saved.')).toBeVisible();
  await expect(toForm).toBeVisible();
  // Two requests: the refused save and one for the double click. A third would mean that both
  // clicks were sent.
  expect(await sentTo(door, SAVE)).toHaveLength(2);
  await page.goto('/role-drafts');
  await expectDrafts(page, 1);
});

test('a draft is previewed, saved again and made into a character', async ({ page, door, signedIn }) => {
  await inDraft({ page, door, signedIn });
  await expect(textbox(page, 'Life Experience')).toBeAttached();
  await button(page, 'Preview').click();
  await expect(seen(page, 'preview')).toBeInViewport();
  await page.mouse.click(195, 40);
  await button(page, 'Back').click();

  await button(page, 'Draft 1').click();
  await textbox(page, 'Name').fill('Second thoughts');
  await button(page, 'Drafts').click();
  await button(page, 'Yes').click();
  // Still one: saving a reopened draft overwrites it, even under a new name.
  await expectDrafts(page, 1);

  await button(page, 'Second thoughts').click();
  await button(page, 'Create').click();
  await expect(seen(page, 'message')).toBeVisible();
  await page.goBack();
  await expectDrafts(page, 0);
  await expect(words(page, 'No drafts yet')).toBeVisible();
});

test('with thirty drafts the text waits until one is deleted', async ({ page, door, signedIn }) => {
  const { id } = await signedIn();
  await door('seed', { kind: 'drafts', userId: id, count: 30 });
  await page.goto('/ugc');
  await leaveWith(page, 'Wren');
  await button(page, 'Save').click();
  await button(page, 'Go To Drafts').click();
  await button(page, 'Remove Draft 1').click();
  await button(page, 'Yes').click();
  await expectDrafts(page, 29);
  await button(page, 'Back').click();
  await expect(textbox(page, 'Name')).toHaveValue('Wren');
  await button(page, 'Back').click();
  await button(page, 'Save').click();
  await expect(words(page, 'Your edits have been saved.')).toBeVisible();
});

test('failed loads and deletes say so, and lose nothing', async ({ page, door, signedIn }) => {
  const { id } = await signedIn();
  await door('seed', { kind: 'drafts', userId: id });
  await door('next', { path: roleApi('get_role_draft_list'), code: 500 });
  await page.goto('/role-drafts');
  await expect(words(page, OFFLINE)).toBeVisible();
  // A failed load must not pass for an empty list.
  await expect(words(page, 'No drafts yet')).toBeHidden();
  await words(page, OFFLINE).click();

  await door('hold', { path: roleApi('get_role_draft') });
  // Hold and failure apply to the same request: the form stays locked while it waits, then the 500
  // leads back to the list.
  await door('next', { path: roleApi('get_role_draft'), code: 500 });
  await button(page, 'Draft 1').click();
  await expect(button(page, 'Drafts')).toBeDisabled();
  await door('release', { path: roleApi('get_role_draft') });
  await expectDrafts(page, 1);

  await button(page, 'Remove Draft 1').click();
  // The connection is cut after the question has opened, so it is the delete request itself that
  // fails.
  await page.context().setOffline(true);
  await button(page, 'Yes').click();
  await expect(words(page, REFUSED)).toBeVisible();
  await expect(button(page, 'Draft 1')).toBeVisible();
});
