/*
 * Exercises the history of one character's conversations: switching, starting, copying, deleting
 * and renaming them. `inHistory` leaves the browser on that list with two conversations, "Open
 * talk" being the one in the chat below. Deletion has a countdown of five seconds, so a test that
 * deletes installs the fake clock before it opens a page, and `confirmDelete` then moves the time
 * on. `door` refuses or holds single calls, and `sentTo` shows what the service was really asked.
 */
import type { Page } from '@playwright/test';

import { fromActionBar, inChat, rows as messages } from '../support/chat-steps';
import { chatApi, choose, withChats } from '../support/conversation-steps';
import { expect, test } from '../support/kivotalk';
import { button, reported, seen, sentTo, type Tools } from '../support/steps';

const row = (page: Page, text: string) => seen(page, 'record').filter({ hasText: text });

/** The history above the chat "Open talk"; "Other talk" is a second conversation. */
async function inHistory(tools: Tools) {
  // "Open talk" is opened before the other conversation is made, so it stays the one that the chat
  // shows.
  const chat = await inChat(tools, { messages: ['Hello', 'Open talk'] });
  const { userId, roleId } = chat;
  const other = await tools.door('chat', { userId, roleId, messages: ['Hi', 'Other talk'] });
  await fromActionBar(tools.page, 'Chat History');
  // Waiting for this row means the list has loaded before a test acts on it. "Hi" and "Other talk"
  // are its two messages.
  await expect(row(tools.page, 'Other talk')).toContainText('2 Messages');
  return { ...chat, otherId: other.conv_id };
}

/**
 * Needs `page.clock.install()` earlier in the test. The numbered button, such as "Delete(5)", must
 * be seen before the clock moves, otherwise the five seconds could pass before the countdown has
 * begun. Afterwards the button is called plainly "Delete" and can be pressed.
 */
async function confirmDelete(page: Page, text: string) {
  await choose(page, row(page, text), 'Delete');
  await expect(page.getByRole('button', { name: /^Delete\(\d\)$/ })).toBeVisible();
  await page.clock.runFor(5000);
  await button(page, 'Delete').click();
}

test('a row switches the chat, and shows nothing of the last conversation meanwhile', async ({
  page,
  signedIn,
  door,
}) => {
  await inHistory({ page, signedIn, door });
  // Holding the answer keeps the moment between the two conversations open long enough to look at
  // it; without the hold, zero messages might never be observed.
  await door('hold', { path: chatApi('getContextApi') });
  await row(page, 'Other talk').click();
  await expect(page).toHaveURL(/\/chat\//);
  await expect(messages(page)).toHaveCount(0);
  await door('release', { path: chatApi('getContextApi') });
  await expect(messages(page).last()).toContainText('Other talk');
});

test('with no chat below, a row and "+" open one', async ({ page, signedIn, door }) => {
  const { roleId, otherId } = await inHistory({ page, signedIn, door });
  // A reload on the history page leaves no chat underneath to go back to, so the row has to open
  // one itself.
  await page.reload();
  await row(page, 'Other talk').click();
  await expect(page).toHaveURL(new RegExp(otherId));
  await expect(messages(page).last()).toContainText('Other talk');

  await page.goto(`/role-chat-history?roleId=${roleId}`);
  await button(page, 'New chat').click();
  // A new conversation starts with a single message, so the old ones must not be carried over.
  await expect(messages(page)).toHaveCount(1);
});

test('a double press begins one conversation; at the limit nothing is added', async ({
  page,
  signedIn,
  door,
}) => {
  const { roleId } = await inHistory({ page, signedIn, door });
  await button(page, 'New chat').dblclick();
  await expect(messages(page)).toHaveCount(1);

  await fromActionBar(page, 'Chat History');
  // Two conversations were there and the double press added one, not two. With these three the
  // limit is reached.
  await expect(seen(page, 'record')).toHaveCount(3);
  // Both ways to a further conversation have to meet the same question, and each time it must
  // appear once.
  for (const ask of [
    () => button(page, 'New chat').click(),
    () => choose(page, row(page, 'Other talk'), 'Duplicate'),
  ]) {
    await ask();
    await expect(page.getByText('Want to start a new chat?')).toHaveCount(1);
    await page.getByRole('button', { name: /No, thanks|Got it/ }).click();
    await expect(page.getByText('Want to start a new chat?')).toBeHidden();
  }
  // The single call is the one from the double press. What was asked at the limit reached neither
  // service.
  expect(await sentTo(door, chatApi('newChatApi'))).toHaveLength(1);
  expect(await sentTo(door, chatApi('duplicateChatApi'))).toEqual([]);
  // The wishes that the limit stopped count too.
  await expect
    .poll(() => reported({ page, door }, 'chat_history_new', 'chat_history_copy'))
    .toMatchObject(
      ['new', 'new', 'copy'].map((wish) => ({ name: `chat_history_${wish}`, characterid: roleId })),
    );
});

test('a copy joins the list and the chat stays where it is', async ({ page, signedIn, door }) => {
  await inHistory({ page, signedIn, door });
  await choose(page, row(page, 'Other talk'), 'Duplicate');
  // The copy carries the same last message, so the text now finds both rows.
  await expect(row(page, 'Other talk')).toHaveCount(2);
  await button(page, 'Back').click();
  await expect(messages(page).last()).toContainText('Open talk');
});

test('deleting waits five seconds, and a refused delete brings the row back', async ({
  page,
  signedIn,
  door,
}) => {
  // The clock has to be in place before the page loads, so that the countdown runs on it.
  await page.clock.install();
  const { otherId } = await inHistory({ page, signedIn, door });
  await choose(page, row(page, 'Other talk'), 'Delete');
  // The event is sent straight to the button, where an ordinary click would wait for it to become
  // enabled. A press during the countdown must send nothing, as the empty list of calls shows.
  await page.getByRole('button', { name: /^Delete\(\d\)$/ }).dispatchEvent('click');
  await button(page, 'No').click();
  expect(await sentTo(door, chatApi('deleteChatApi'))).toEqual([]);

  await door('next', { path: chatApi('deleteChatApi'), code: 500 });
  await confirmDelete(page, 'Other talk');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Finding the row again proves that the refused delete restored it.
  await confirmDelete(page, 'Other talk');
  await expect(row(page, 'Other talk')).toBeHidden();
  // Two calls are expected for the same conversation: the refused one and the one that worked.
  await expect
    .poll(() => sentTo(door, chatApi('deleteChatApi')))
    .toMatchObject([{ convId: otherId }, { convId: otherId }]);
});

test('deleting the open conversation empties it, in the chats tab too', async ({ page, signedIn, door }) => {
  await page.clock.install();
  await withChats({ page, signedIn, door }, 1);
  await page.goto('/chat-history');
  // The text of the row is kept so that its last line, the latest message, can be looked for after
  // the reset.
  const before = await seen(page, 'conversation').innerText();
  await seen(page, 'conversation').click();
  await expect(messages(page)).toHaveCount(3);
  await fromActionBar(page, 'Chat History');
  // The open conversation is emptied through a call of its own, not through the one that deletes.
  // That is why the refusal is set here and `deleteChatApi` must stay unused to the end.
  await door('next', { path: chatApi('resetConvApi'), code: 500 });
  await confirmDelete(page, '3 Messages');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await confirmDelete(page, '3 Messages');
  // A reset goes from three messages to one, and the row stays in the list instead of
  // disappearing.
  await expect(row(page, '1 Messages')).toBeVisible();

  await button(page, 'Back').click();
  await expect(messages(page)).toHaveCount(1);
  await button(page, 'Back').click();
  // Going back twice passes the chat and ends at the tab, which must not show the old last message
  // any more.
  await expect(seen(page, 'conversation')).not.toContainText(before.split('\n').at(-1)!);
  expect(await sentTo(door, chatApi('deleteChatApi'))).toEqual([]);
});

test('the question does not come back after a restart', async ({ page, signedIn, door }) => {
  await page.clock.install();
  await inHistory({ page, signedIn, door });
  await choose(page, row(page, 'Other talk'), 'Delete');
  await expect(page.getByText('Delete Chat History')).toBeVisible();
  // Only 1.5 of the five seconds pass, so the reload comes while the question is still open.
  await page.clock.runFor(1500);
  await page.reload();
  await expect(row(page, 'Other talk')).toBeVisible();
  await expect(page.getByText('Delete Chat History')).toBeHidden();
});

test('a title has 50 characters at most and survives a refusal', async ({ page, signedIn, door }) => {
  const { otherId } = await inHistory({ page, signedIn, door });
  const title = page.getByRole('textbox', { name: 'Edit Title' });
  await choose(page, row(page, 'Open talk'), 'Edit Title');
  await title.fill('Never saved');
  await button(page, 'Cancel').click();

  await choose(page, row(page, 'Other talk'), 'Edit Title');
  // The field starts with the title of this row, not with the "Never saved" that was cancelled on
  // another.
  await expect(title).toHaveValue('Chat 2');
  await expect(title).toBeFocused();
  await title.clear();
  // All 51 characters arrive in one insertion without key presses, much like a paste. One more
  // than allowed shows that the field cuts at 50.
  await page.keyboard.insertText('x'.repeat(51));
  // The refusal brings its own words, and the page must show these.
  await door('next', { path: chatApi('updateConvTitle'), code: 400, msg: 'Not this one' });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Not this one')).toBeVisible();
  // Pressing again without typing sends the title that was kept through the refusal.
  await button(page, 'Confirm').click();
  await expect(page.getByText('Update title successfully')).toBeVisible();
  await expect(row(page, 'x'.repeat(50))).toContainText('Other talk');
  expect((await sentTo(door, chatApi('updateConvTitle'))).at(-1)).toEqual({
    convId: otherId,
    title: 'x'.repeat(50),
  });
});
