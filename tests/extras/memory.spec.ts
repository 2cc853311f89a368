/*
 * Exercises the memories that a user keeps with a character: writing, editing, marking, deleting
 * and buying room for more, and their effect on the chat. `inMemories` starts on the list itself,
 * while `withMemories` stops at the chat, which lets a test arm a fault before the first load.
 * Refusals, lost replies and late replies are set through `door`, then the list, the slot count
 * and the requests sent are compared. Hearts and slots run through the later tests as plain sums,
 * so starting values and prices must be changed together.
 */
import type { Page } from '@playwright/test';

import { fromActionBar, hearts, rows, send } from '../support/chat-steps';
import { tapTwice } from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import {
  cards,
  fromMemoryMenu,
  inMemories,
  memoryApi,
  memoryField,
  withMemories,
} from '../support/memory-steps';
import { fromSettings } from '../support/sheet-steps';
import { button, OFFLINE, reported, scrollTo, seen, sentTo, words } from '../support/steps';

const LIST = memoryApi('getMemoryListBySort');
const CREATE = memoryApi('createMemory');
const EDIT = memoryApi('editMemory');
const BUY = memoryApi('purchaseMemorySlot');
const LATER = 'Please try again later.';

const slots = (page: Page) => seen(page, 'memory-slots');
const add = (page: Page) => button(page, 'Create memory').click();
/**
 * Looks inside alerts only, so the same words elsewhere on the page do not count. The last match
 * is taken because an earlier notice may still be showing.
 */
const notice = (page: Page, text: string) => page.getByRole('alert').getByText(text).last();

test('a failed first load shows no counts, and "+" loads before it decides', async ({
  page,
  door,
  signedIn,
}) => {
  await withMemories({ page, door, signedIn });
  // The first failure is used up by opening the page and the second by the first press on "+".
  // Only the second press gets a list, and only then may the field open.
  await door('next', { path: LIST, code: 500, times: 2 });
  await fromActionBar(page, 'Memory');
  await expect(words(page, OFFLINE)).toBeVisible();
  // Neither a count, nor a full list, nor an empty one may be claimed while the list is unknown.
  await expect(words(page, /Memories|is full|no memories/)).toHaveCount(0);
  await add(page);
  await expect(notice(page, LATER)).toBeVisible();
  await add(page);
  await expect(memoryField(page)).toBeVisible();
});

// Group A starts with 15 slots whatever the level, while in group B the number depends on it: a
// score of 20 gives the 6 slots of the middle level.
for (const [memory_group, text, counts] of [
  ['A', /has 15 free memories.*20 hearts/, '0/15'],
  ['B', /Known3.*Friend 6.*Partner15.*20 hearts/, '0/6'],
] as const)
  test(`the intro of group ${memory_group} opens by itself once, then from the title`, async ({
    page,
    door,
    signedIn,
  }) => {
    await inMemories(
      { page, door, signedIn },
      { isFirstVisit: true, user: { memory_group }, total_score: 20 },
    );
    await expect(page.getByRole('dialog')).toContainText(text);
    await button(page, 'Got it').click();
    await page.reload();
    // The counts must be drawn first, as the intro would also be hidden on a page that is still
    // loading.
    await expect(slots(page)).toContainText(counts);
    await expect(button(page, 'Got it')).toBeHidden();
    await button(page, 'Memory').click();
    await expect(button(page, 'Got it')).toBeVisible();
  });

test('the chips write names at the caret, and a memory has 200 characters at most', async ({
  page,
  door,
  signedIn,
}) => {
  await inMemories({ page, door, signedIn });
  await add(page);
  const field = memoryField(page);
  await field.fill('Hi X!');
  // From the end of "Hi X!" the first key puts the caret before the "!", and the second selects
  // the "X". The first chip therefore replaces a selection and the second inserts at a bare caret.
  await field.press('ArrowLeft');
  await field.press('Shift+ArrowLeft');
  await button(page, '{{user}}').click();
  await button(page, '{{char}}').click();
  await expect(field).toHaveValue('Hi AnnieIsolde Vane!');
  // The caret must follow the inserted names: 3 for "Hi ", 5 for "Annie" and 11 for "Isolde Vane"
  // make 19, just before the "!".
  await expect(field).toHaveJSProperty('selectionStart', 19);

  await button(page, 'Back').click();
  // Cancelling the question keeps the user on the field, which is filled again right below.
  await button(page, 'Cancel').click();
  await field.fill('x'.repeat(201));
  await button(page, 'Done').click();
  await expect(notice(page, 'Do not exceed 200 characters')).toBeVisible();
  await field.fill('x'.repeat(200));
  await button(page, 'Done').click();
  await expect(cards(page)).toHaveText(['x'.repeat(200)]);
  // The text of 201 characters must be stopped in the page, so only the one of 200 reaches the
  // service.
  expect(await sentTo(door, CREATE)).toHaveLength(1);

  await add(page);
  await field.fill('Never mind');
  await button(page, 'Back').click();
  // The second tap falls while the page is closing and must not go back one step more, past the
  // list.
  await tapTwice(page, 'Yes');
  await expect(slots(page)).toContainText('1/15');
});

test('an edit keeps "%" as it is, survives a refusal, and a late save closes nothing', async ({
  page,
  door,
  signedIn,
}) => {
  // Decoding this text as part of an address would fail at "% " or turn "%41" into "A", and "<3"
  // looks like the start of a tag.
  const content = '100% a%41 <3';
  await inMemories({ page, door, signedIn }, { memories: [{ content }] });
  await fromMemoryMenu(page, content, 'Edit');
  await expect(memoryField(page)).toHaveValue(content);
  // Nothing was changed, so leaving asks no question and the menu can be used again at once.
  await button(page, 'Back').click();

  await fromMemoryMenu(page, content, 'Edit');
  await memoryField(page).fill('50% now');
  await door('next', { path: EDIT, code: 400, msg: 'Not today.' });
  await button(page, 'Done').click();
  await expect(notice(page, 'Not today.')).toBeVisible();
  await door('hold', { path: EDIT });
  await button(page, 'Done').click();
  // The save must have been sent before the user leaves, otherwise leaving could cancel it instead
  // of making its reply late.
  await expect.poll(() => sentTo(door, EDIT)).toHaveLength(2);
  await page.goBack();
  await door('release', { path: EDIT });
  // The late reply updates the list with the new text, and the list itself stays open.
  await expect(cards(page)).toHaveText(['50% now']);

  await fromMemoryMenu(page, '50% now', 'Edit');
  await expect(memoryField(page)).toBeVisible();
  await page.reload();
  // The text comes back after a reload, so the edit page cannot depend on what the list handed
  // over in memory.
  await expect(memoryField(page)).toHaveValue('50% now');
});

test('45 memories come in three pages, each date once', async ({ page, door, signedIn }) => {
  const memories = Array.from({ length: 45 }, (_, index) => ({
    content: `Note ${index}.`,
    daysAgo: Math.floor(index / 15),
  }));
  await inMemories({ page, door, signedIn }, { memories });
  await expect(cards(page).first()).toBeVisible();
  await scrollTo(page, page.getByText('Note 44.'));
  // Scrolling on past the last note would bring out a request for a fourth page, which the list of
  // pages below does not allow.
  await page.mouse.wheel(0, 700);
  const dates = await seen(page, 'memory-date').allTextContents();
  // A set drops repeats and keeps the order, so the two lists are equal only if no date heading
  // occurs twice.
  expect(dates).toEqual([...new Set(dates)]);
  expect((await sentTo(door, LIST)).map((body) => body.page)).toEqual([1, 2, 3]);
});

test('delete and mark change the list only once the service agrees', async ({ page, door, signedIn }) => {
  await inMemories(
    { page, door, signedIn },
    { memories: [{ content: 'Tea' }, { content: 'Snow', daysAgo: 2 }] },
  );
  await door('next', { path: memoryApi('deleteMemory'), code: 500 });
  await fromMemoryMenu(page, 'Tea', 'Delete');
  await button(page, 'Yes').click();
  await expect(notice(page, LATER)).toBeVisible();
  await door('next', { path: memoryApi('changeMemoryImportant'), drop: 'before' });
  await fromMemoryMenu(page, 'Snow', 'Add to Important');
  await expect(notice(page, OFFLINE)).toBeVisible();
  // After one refusal and one lost request, both memories must be as they were, with no mark and
  // nothing removed.
  await expect(cards(page)).toHaveText(['Tea', 'Snow']);

  await fromMemoryMenu(page, 'Snow', 'Add to Important');
  await fromMemoryMenu(page, 'Tea', 'Delete');
  await button(page, 'Yes').click();
  // The mark and the text run together here. Tea was the only memory of its day, so its date
  // heading must go with it.
  await expect(cards(page)).toHaveText(['ImportantSnow']);
  await expect(seen(page, 'memory-date')).toHaveCount(1);
  await expect(slots(page)).toContainText('1/15');
  // Two events for one successful mark: the press is reported, whether or not the service agrees.
  expect(await reported({ page, door }, 'memory_important')).toMatchObject([
    { tag: 'important' },
    { tag: 'important' },
  ]);
});

test('a slow page of "All" does not land under "Important"', async ({ page, door, signedIn }) => {
  await withMemories(
    { page, door, signedIn },
    { memories: [{ content: 'Tea' }, { content: 'Snow', tag: 'important' }] },
  );
  // Only the next list is slowed, which is the one for "All". The list for "Important" is asked
  // for later but arrives first.
  await door('next', { path: LIST, delay: 2500 });
  // Both lists come from the same address, so the tag in the request body has to tell them apart.
  const slow = page.waitForResponse(
    (reply) => reply.url().endsWith(LIST) && reply.request().postDataJSON().tag === 'all',
  );
  await fromActionBar(page, 'Memory');
  await button(page, 'All').click();
  await page.getByRole('menuitem', { name: 'Important' }).click();
  // The check has to come after the slow reply, because before it the list would be right in any
  // case.
  await slow;
  await expect(cards(page)).toHaveText(['ImportantSnow']);
  await expect(slots(page)).toBeHidden();
});

test('a slot is paid once, also when its reply is lost, and not without hearts', async ({
  page,
  door,
  signedIn,
}) => {
  // Two slots at 20 take 59 hearts to 39 and then to 19, which is one too few for a third.
  const { email } = await inMemories({ page, door, signedIn }, { slots: 0, user: { messages: 59 } });
  await expect(words(page, 'Memory is full')).toBeVisible();
  await add(page);
  await expect(seen(page, 'price')).toHaveText('20');
  await tapTwice(page, 'Yes');
  await memoryField(page).fill('One');
  await button(page, 'Done').click();
  await expect(slots(page)).toContainText('1/1');

  await door('next', { path: BUY, drop: 'after' });
  await add(page);
  await button(page, 'Yes').click();
  await expect(notice(page, OFFLINE)).toBeVisible();
  // The reply was lost but the slot was bought, so the count must show it. The next press then
  // opens the field without asking for another payment.
  await expect(slots(page)).toContainText('1/2');
  await add(page);
  await memoryField(page).fill('Two');
  await button(page, 'Done').click();
  await expect(slots(page)).toContainText('2/2');

  await add(page);
  await button(page, 'Yes').click();
  await expect(words(page, 'No hearts left')).toBeVisible();
  await page.goBack();
  await expect(hearts(page)).toHaveText('19');
  // The page and the account must agree, since a payment made twice could stay unnoticed on the
  // screen alone.
  expect((await door('user', { email })).messages).toBe(19);
});

test('a memory that the user writes shows in the replies, until it is deleted', async ({
  page,
  door,
  signedIn,
}) => {
  await inMemories({ page, door, signedIn });
  await add(page);
  await memoryField(page).fill('My sister is called Wilhelmina');
  await button(page, 'Done').click();
  await expect(cards(page)).toHaveCount(1);
  await button(page, 'Back').click();
  await send(page, 'I am meeting my sister for lunch.');
  // The reply turns "My" into "your", so it uses the memory instead of repeating the text as
  // typed.
  await expect(rows(page).last()).toContainText('your sister is called Wilhelmina.');

  await fromActionBar(page, 'Memory');
  await fromMemoryMenu(page, 'Wilhelmina', 'Delete');
  await button(page, 'Yes').click();
  await expect(cards(page)).toHaveCount(0);
  await button(page, 'Back').click();
  await send(page, 'What do you remember about me?');
  await expect(rows(page).last()).toContainText(/Not nearly enough|still empty|Give me more/);
});

test('the character takes a note and quotes it; a reset takes the memories, not the slots', async ({
  page,
  door,
  signedIn,
}) => {
  // Each thing said is followed by "Oh.", which gives ten messages in turn. Only the one about the
  // cat may become a note; the greeting, the short answers and the questions must not.
  const messages = ['Hi', 'I have a cat called Miso.', 'Am I late?', 'Fine', 'Well'].flatMap((said) => [
    said,
    'Oh.',
  ]);
  // With 16 slots instead of the usual 15, the 0/16 after the reset shows that the bought slot was
  // kept.
  await withMemories({ page, door, signedIn }, { messages, slots: 16 });
  await send(page, 'Do you think I am funny?');
  await send(page, 'What do you remember about me?');
  await expect(rows(page).last()).toContainText('you have a cat called Miso.');
  await fromActionBar(page, 'Memory');
  await expect(cards(page)).toHaveText(['Annie: “I have a cat called Miso.”']);

  await button(page, 'Back').click();
  await fromSettings(page, 'Reset Chat');
  await button(page, 'Reset').click();
  await expect(rows(page)).toHaveCount(1);
  await fromActionBar(page, 'Memory');
  await expect(words(page, 'no memories yet')).toBeVisible();
  await expect(slots(page)).toContainText('0/16');
});
