/*
 * Follows the tab that lists a user's conversations: pins, removals, refreshing, the unread dot,
 * favourites and what is left after a change of user. `withChats` signs in and creates the
 * conversations that the tests then find by character name with `row`. Many tests first have
 * `door` refuse a call and then repeat the action, so the second try also shows that the refusal
 * put things back. A reload tells what the service has stored from what only the page remembers.
 */
import type { Page } from '@playwright/test';

import { CONTEXT, fromActionBar, rows as messages, send } from '../support/chat-steps';
import { chatApi, swipeOpen, withChats } from '../support/conversation-steps';
import { stored } from '../support/device';
import { FIRST, pullDown } from '../support/home-steps';
import { expect, test } from '../support/kivotalk';
import { button, reported, seen, sentTo } from '../support/steps';

const LIST = chatApi('getUserChatListApi');

const row = (page: Page, { role_name }: { role_name: string }) =>
  seen(page, 'conversation').filter({ has: page.getByText(role_name, { exact: true }) });
/**
 * The marker can occur more than once within the tab button, and the first one is enough.
 */
const tabDot = (page: Page) => page.getByTestId('tab-chat-history').getByTestId('red-dot').first();

/** The names from top to bottom: a recycling list keeps its rows in the document in any order. */
const order = (page: Page) =>
  seen(page, 'conversation').evaluateAll((rows) =>
    rows
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map((one) => (one as HTMLElement).innerText.split('\n')[2]),
  );

test('a pin goes on top, an unpin back to its place, and the service agrees', async ({
  page,
  signedIn,
  door,
}) => {
  const { chats } = await withChats({ page, signedIn, door }, 5);
  // Places count from 1 as the conversations stand unpinned, so `[4, 1, 2, 3, 5]` means that the
  // fourth is on top. Polling allows for the time in which the rows move.
  const expectOrder = (places: number[]) =>
    expect.poll(() => order(page)).toEqual(places.map((place) => chats[place - 1]!.role_name));
  const press = async (place: number, action: string) => {
    await swipeOpen(page, row(page, chats[place - 1]!));
    // The wait begins before the press and ends with any answer, also a refusal. A reload or a
    // second pin therefore never overtakes the call.
    const saved = page.waitForResponse(`**${chatApi('setPinChatApi')}`);
    await button(row(page, chats[place - 1]!), action).click();
    await saved;
  };
  await page.goto('/chat-history');

  await press(4, 'Pin');
  await expectOrder([4, 1, 2, 3, 5]);
  // The latest pin goes above the earlier one: 5 comes before 4.
  await press(5, 'Pin');
  await expectOrder([5, 4, 1, 2, 3]);
  // `slice(3)` holds the fourth and the fifth conversation in the order in which they were pinned
  // above.
  expect(await reported({ page, door }, 'conversation_pin')).toMatchObject(
    chats
      .slice(3)
      .map((chat) => ({ characterid: chat.role_id, charactername: chat.role_name, source: 'chat-history' })),
  );
  await page.reload();
  await expectOrder([5, 4, 1, 2, 3]);

  await door('next', { path: chatApi('setPinChatApi'), code: 500 });
  await press(4, 'Unpin');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The refused unpin has to leave 4 where it was, between 5 and the unpinned rows.
  await expectOrder([5, 4, 1, 2, 3]);
  await page.reload();
  await press(5, 'Unpin');
  await press(4, 'Unpin');
  // Unpinned rows return to their old places and do not line up in the order in which they were
  // released.
  await expectOrder([1, 2, 3, 4, 5]);
});

test('a removed row keeps its history and returns with the next message', async ({
  page,
  signedIn,
  door,
}) => {
  const [chat] = (await withChats({ page, signedIn, door }, 1)).chats;
  const remove = async () => {
    await swipeOpen(page, row(page, chat!));
    await button(page, 'Remove').click();
  };
  await page.goto('/chat-history');
  await door('next', { path: chatApi('deleteUserChatListApi'), code: 500 });
  await remove();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The second try works only on a row that came back. Its answer is awaited because the reload
  // could otherwise cut the call off and the row would return for the wrong reason.
  await Promise.all([page.waitForResponse(`**${chatApi('deleteUserChatListApi')}`), remove()]);
  await page.reload();
  await expect(page.getByText("You haven't started a chat yet.")).toBeVisible();

  await page.goto(`/chat/${chat!.role_id}`);
  // Opening the chat by its address shows the old message, so only the row was removed.
  await expect(messages(page).filter({ hasText: 'How was your day?' }).first()).toBeVisible();
  await send(page, 'Here I am again');
  await page.goto('/chat-history');
  await expect(row(page, chat!)).toBeVisible();
  // The user has just been in this conversation, so its return must not light the unread dot.
  await expect(tabDot(page)).toBeHidden();
});

test('a pull reads the conversations again, and a failed one keeps them', async ({
  page,
  signedIn,
  door,
}) => {
  const { userId, chats } = await withChats({ page, signedIn, door }, 4);
  await page.goto('/chat-history');
  await expect(row(page, chats[3]!)).toBeVisible();
  // The message is written past the open page, which can learn of it only by reading the list
  // again.
  await door('chat', { userId, roleId: chats[3]!.role_id, messages: ['Said elsewhere'] });
  // The first round fails with 500. The second arranges nothing, as 0 is falsy, and succeeds. The
  // check for four rows at the start of the second round is the one that proves the failed pull
  // kept them.
  for (const code of [500, 0]) {
    // The earlier read must be over before the next pull begins.
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(seen(page, 'conversation')).toHaveCount(4);
    if (code) await door('next', { path: LIST, code });
    await Promise.all([page.waitForResponse(`**${LIST}`), pullDown(page)]);
  }
  await expect(row(page, chats[3]!)).toContainText('Said elsewhere');
  // Two pulls have read the conversations again, but the favourites were fetched only once.
  expect(await sentTo(door, '/api/app/role/getFavouriteRoleListApi')).toHaveLength(1);
});

test('an open panel does not turn up on another row', async ({ page, signedIn, door }) => {
  // Forty conversations are far more than fit on the screen, so the list has to use its row
  // elements again while it scrolls.
  const { chats } = await withChats({ page, signedIn, door }, 40);
  await page.goto('/chat-history');
  await swipeOpen(page, row(page, chats[0]!));
  for (const place of [16, 28, 39]) {
    // The list moves 200 pixels at a time until the wanted row is in view, because a row further
    // down may not exist in the document yet.
    await expect(async () => {
      await page.mouse.wheel(0, 200);
      await expect(row(page, chats[place]!)).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [50] });
    // Closed panels can have their buttons in the document too, so the position in the viewport is
    // checked and not whether the button exists.
    for (const remove of await button(page, 'Remove').all()) await expect(remove).not.toBeInViewport();
  }
});

test('a chat that fails to load shows neither the messages nor the history of the last one', async ({
  page,
  signedIn,
  door,
}) => {
  const { chats } = await withChats({ page, signedIn, door }, 2);
  await page.goto('/chat-history');
  await row(page, chats[0]!).click();
  await expect(messages(page)).toHaveCount(3);
  await fromActionBar(page, 'Chat History');
  await expect(seen(page, 'record')).toHaveCount(1);
  // The app ends with the chat open, so the device keeps it.
  await expect.poll(async () => (await stored(page)).root).toContain('How was your day?');
  await page.goto('/chat-history');

  // The history of the second character keeps failing for up to nine calls, while the messages
  // fail only once. So the retry in the chat succeeds, and the history page still has its failure
  // to show.
  await door('next', { path: chatApi('getUserChatListByRoleApi'), code: 500, times: 9 });
  await door('next', { path: CONTEXT, code: 500 });
  await row(page, chats[1]!).click();
  const retry = page.getByRole('button', { name: /try again/i });
  await expect(retry).toBeVisible();
  // Three messages of the first chat were on the screen before, and none may stand in for those
  // that failed.
  await expect(messages(page)).toHaveCount(0);
  await retry.click();
  await expect(messages(page)).toHaveCount(3);
  await fromActionBar(page, 'Chat History');
  await expect(retry).toBeVisible();
  // The first character had one record, which must not appear under the second.
  await expect(seen(page, 'record')).toHaveCount(0);
});

test('without conversations the tab leads home, and its gift to the interview', async ({
  page,
  signedIn,
  door,
}) => {
  await signedIn();
  await page.goto('/chat-history');
  await button(page, 'Explore One').click();
  await expect(button(page, FIRST)).toBeVisible();
  // One tab button means that the way home did not put a second set of tabs on top of the first.
  await expect(page.getByTestId('tab-index')).toHaveCount(1);
  await page.getByTestId('tab-chat-history').click();
  await button(page, 'Gift').click();
  await expect(page).toHaveURL(/\/activity-review$/);
  await expect.poll(() => reported({ page, door }, 'valentine_click')).toHaveLength(1);
});

test('the unread dot shows before the tab was opened and goes with the visit', async ({
  page,
  signedIn,
  door,
}) => {
  // The last argument makes the conversation at index 1 the unread one.
  const { chats } = await withChats({ page, signedIn, door }, 2, [1]);
  await page.goto('/');
  await expect(tabDot(page)).toBeVisible();
  // Home is open and the dot already visible, so it does not depend on the tab having been opened.
  // The wait is set up before the press that causes the request.
  const loaded = page.waitForResponse(`**${LIST}`);
  await page.getByTestId('tab-chat-history').click();
  await loaded;
  await expect(row(page, chats[1]!).getByTestId('red-dot')).toBeVisible();

  // A double press must open the chat once: the single Back further down already has to reach the
  // list.
  await row(page, chats[1]!).dblclick();
  await expect(messages(page).last()).toBeVisible();
  expect(page.url()).toContain(chats[1]!.conv_id);
  await button(page, 'Back').click();
  await expect(row(page, chats[1]!)).toBeVisible();
  await expect(tabDot(page)).toBeHidden();
});

test('a diary page lights the dot until its notice is tapped', async ({ page, signedIn, door }) => {
  const { userId, chats } = await withChats({ page, signedIn, door }, 1);
  // The event carries the fields of the conversation together with those of the diary page.
  const data = { ...chats[0], toast_string: 'wrote a page', year: 2026, month: 3, day: 4 };
  await page.goto('/');
  // The event may be sent several times below and leave more than one notice, so the last is
  // taken.
  const notice = page.getByText('wrote a page').last();
  // Nothing on the screen tells when the socket is connected.
  await expect(async () => {
    await door('socket', { userId, event: 'updateDiary', data });
    // The short limit makes a lost event fail quickly, and the whole block then sends it again.
    await expect(notice).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(tabDot(page)).toBeVisible();

  await notice.click();
  // Exactly one call is expected, however often the event was sent, and it names the diary as its
  // source.
  await expect
    .poll(() => sentTo(door, chatApi('updateConvReadApi')))
    .toEqual([{ isRead: true, convId: data.conv_id, source: 'diary' }]);
  await page.goto('/chat-history');
  // The row is awaited first; a dot that is hidden only because nothing has loaded would prove
  // nothing.
  await expect(row(page, chats[0]!)).toBeVisible();
  await expect(tabDot(page)).toBeHidden();
});

test('favourites lead to their character and to the profile', async ({ page, signedIn, door }) => {
  const { userId } = await withChats({ page, signedIn, door }, 1);
  const names = await door<string[]>('seed', { kind: 'favourites', userId, count: 4 });
  await page.goto('/chat-history');
  const strip = seen(page, 'favorites').getByRole('button');
  await expect(strip).toHaveCount(4);
  // The labels are compared as a list, so the order of the favourites counts as well as their
  // names.
  expect(await strip.evaluateAll((all) => all.map((one) => one.ariaLabel))).toEqual(names);

  await strip.first().click();
  await expect(page).toHaveURL(/\/role\//);
  await button(page, 'Back').click();
  await page.getByText('See All').click();
  await expect(page).toHaveURL(/\/profile$/);
  // Coming to the profile must not leave a second set of tabs in the document.
  await expect(page.getByTestId('tab-index')).toHaveCount(1);
});

test('the next user sees nothing of the last one, even when no list loads', async ({
  page,
  signedIn,
  door,
}) => {
  const { userId, chats } = await withChats({ page, signedIn, door }, 1);
  await door('seed', { kind: 'favourites', userId, count: 3 });
  // The second user gets a password because the test signs in through the form.
  await door('user', { email: 'bo@example.com', password: 'a long password' });
  // Installed before the first page loads, so that the pause after the sign-out can be skipped
  // later.
  await page.clock.install();
  await page.goto('/chat-history');
  await expect(page.getByText('My Favorites')).toBeVisible();
  // The answer 401 to a pin ends the session, so the first user is thrown out while the list is
  // open.
  await door('next', { path: chatApi('setPinChatApi'), code: 401 });
  await swipeOpen(page, row(page, chats[0]!));
  await button(page, 'Pin').click();

  // Both lists fail for the next user, repeatedly so that asking again does not help. Any
  // conversation or favourite on the screen would then be left over from the first user.
  for (const path of [LIST, '/api/app/role/getFavouriteRoleListApi'])
    await door('next', { path, code: 500, times: 9 });
  await page.getByRole('button', { name: /e-?mail/i }).click();
  await page.getByPlaceholder('Enter your email').fill('bo@example.com');
  await page.getByPlaceholder('Enter your password').fill('a long password');
  // For a second after it was thrown out, the app makes no calls.
  await page.clock.fastForward(1000);
  await page.getByTestId('email-submit').click();
  await expect(page.getByTestId('tab-chat-history')).toBeVisible();
  await page.getByTestId('tab-chat-history').click();
  // The failed load must be showing before the two checks for absence, or they could pass while
  // the page is still empty.
  await expect(page.getByRole('button', { name: /try again/i })).toBeVisible();
  await expect(page.getByText('My Favorites')).toBeHidden();
  await expect(seen(page, 'conversation')).toHaveCount(0);
});
