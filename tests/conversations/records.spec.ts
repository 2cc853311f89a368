/*
 * Checks the saved collections, the inner thoughts and the level page that are reached from a
 * chat, and who may read them. `inCollections` and `inThoughts` open a chat, seed records into its
 * conversation and go to the list through the action bar, while `rewrite` edits a thought wherever
 * its message is shown. A change made on one page has to turn up on the pages below it, so several
 * tests walk back and look again. The last test leaves the pages aside and puts its questions to
 * the service directly.
 */
import type { Page } from '@playwright/test';

import { fromActionBar, inChat, rows as messages, type ChatSetup } from '../support/chat-steps';
import { chatApi, choose, readToEnd } from '../support/conversation-steps';
import { storedSession } from '../support/device';
import { expect, test } from '../support/kivotalk';
import { button, seen, sentTo, type Tools } from '../support/steps';

const COLLECTIONS = chatApi('getCollectChatMessagesListApi');
const AROUND = chatApi('getInnerThoughtDetail');

/**
 * Hidden matches are left out, so the same words in a part of the document that is not shown do
 * not make the locator ambiguous.
 */
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
/**
 * Matched exactly, because "Collection 2" is also the beginning of "Collection 22".
 */
const collection = (page: Page, number: number) =>
  seen(page, 'record').filter({ has: page.getByText(`Collection ${number}`, { exact: true }) });

async function inCollections(tools: Tools, count: number, setup?: ChatSetup) {
  const { convId } = await inChat(tools, setup);
  // Seeding needs the conversation of the open chat and has to come before Favorites is opened.
  // The highest number stands on the first page, so waiting for it tells that the list is there.
  await tools.door('seed', { kind: 'collections', convId, count });
  await fromActionBar(tools.page, 'Favorites');
  await expect(collection(tools.page, count)).toBeVisible();
}

async function inThoughts(tools: Tools, count: number) {
  const { convId } = await inChat(tools);
  await tools.door('seed', { kind: 'thoughts', convId, count });
  // The chat was loaded before the thoughts were seeded, and the reload lets it read them.
  await tools.page.reload();
  await fromActionBar(tools.page, 'Inner Thoughts');
  await expect(text(tools.page, `Thought ${count}`)).toBeVisible();
}

/** Opens the thought of a message and rewrites it. */
async function rewrite(page: Page, message: string, from: string, to: string) {
  await button(messages(page).filter({ hasText: message }), 'Inner thought').click();
  await button(page, 'Rewrite').click();
  const field = page.getByRole('dialog').getByRole('textbox');
  // Checking the old text first makes this more than a helper: it fails when the field opens with
  // an outdated thought.
  await expect(field).toHaveValue(from);
  await field.fill(to);
  await button(page, 'Confirm').click();
  await expect(field).toBeHidden();
}

test('all collections come once each, also after a delete, and then the calls stop', async ({
  page,
  signedIn,
  door,
}) => {
  await inCollections({ page, signedIn, door }, 23);
  await door('next', { path: chatApi('deleteCollectChatMessages'), code: 500 });
  await choose(page, collection(page, 22), 'Delete');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The wait for the answer begins before the press. Reading on only after the service has deleted
  // the row makes the later pages start from a list that is one shorter, the case in which a row
  // could be skipped or repeated.
  await Promise.all([
    page.waitForResponse('**/deleteCollectChatMessages'),
    choose(page, collection(page, 22), 'Delete'),
  ]);
  await expect(collection(page, 22)).toBeHidden();

  // One of 23 was deleted, so 22 different rows must come, Collection 1 being the last.
  expect(await readToEnd(page, seen(page, 'record'), collection(page, 1))).toHaveLength(22);
  // Calls beyond page 3 are counted. One is expected, and opening a collection afterwards must not
  // cause another.
  const pastTheEnd = async () => (await sentTo(door, COLLECTIONS)).filter(({ page }) => Number(page) > 3);
  await expect.poll(pastTheEnd).toHaveLength(1);
  await collection(page, 1).click();
  await expect(messages(page)).toHaveCount(1);
  expect(await pastTheEnd()).toHaveLength(1);
});

test('saved messages show what the chat showed, without its controls', async ({ page, signedIn, door }) => {
  // Shared by the two messages that did not pass the check. The thought "Hidden" is there to show
  // whether it leaks into the saved view.
  const held = { check_status: 'fail' as const, button_text: 'Read why', inner_thought: 'Hidden' };
  await inCollections({ page, signedIn, door }, 1, {
    enable_affinity: true,
    messages: [
      { content: 'Changed', status: 'edited', affinity_emoji: 'Hot' },
      { content: 'Glad', emoji: '🌷' },
      { content: 'Rude', content_list: [{ ...held, content: 'Rude' }] },
      { emoji: '🌷', content_list: [{ ...held, content: 'Held back <img src=x>' }] },
      { role: 'check', content: 'A look at the phone' },
    ],
  });
  await collection(page, 1).click();
  // Five messages give four rows, because the one with the role "check" has none. "Rude" has
  // content of its own and is replaced by the notice; the next one has text only in its
  // `content_list`, and that text is shown.
  await expect(messages(page)).toHaveText([
    'Changed(Edited)🔥',
    'Glad🌷',
    'Unable to show potentially explicit content.Read why',
    /^Held back.*Read why$/,
  ]);
  // The markup in "Held back" must stay plain text and create no image, and nothing in a saved
  // message may be a button or a link.
  await expect(messages(page).locator('[role=button], [role=link], img[src=x]')).toHaveCount(0);
});

const SPOKEN = ['Say something', { content: 'Listen', voice_id: 'soft', voice_text_tran: 'Listen to me' }];

test('a clip that is made in a collection is paid once: the chat has it too', async ({
  page,
  signedIn,
  door,
}) => {
  await inCollections({ page, signedIn, door }, 1, { messages: SPOKEN });
  await collection(page, 1).click();
  await button(page, 'Play voice').click();
  // A length such as 0:07 appears once the clip has been made.
  await expect(messages(page).last()).toContainText(/\d:\d\d/);
  await page.goBack();
  await button(page, 'Back').click();
  // The chat below has to show the length without a press of its own, and the single call confirms
  // that no second clip was made.
  await expect(messages(page).last()).toContainText(/\d:\d\d/);
  expect(await sentTo(door, chatApi('generateVoiceApi'))).toHaveLength(1);
});

test('without hearts a clip opens one popup', async ({ page, signedIn, door }) => {
  // The two messages are used twice to get two clips, at places 1 and 3, for a user who has no
  // hearts.
  await inCollections({ page, signedIn, door }, 1, {
    messages: [...SPOKEN, ...SPOKEN],
    user: { messages: 0 },
  });
  await collection(page, 1).click();
  // A character's first clip is a gift.
  await button(messages(page).nth(1), 'Play voice').click();
  await expect(messages(page).nth(1)).toContainText(/\d:\d\d/);
  // The gift is spent on the first clip, so this one has to be paid for and meets the popup, which
  // must not open twice.
  await button(messages(page).last(), 'Play voice').click();
  await expect(page.getByText(/No hearts left/)).toHaveCount(1);
});

test('the second edit of a thought in a collection starts from the first', async ({
  page,
  signedIn,
  door,
}) => {
  const content_list = [{ content: 'Well', check_status: 'success' as const, inner_thought: 'At first' }];
  await inCollections({ page, signedIn, door }, 1, { messages: ['So?', { content: 'Well', content_list }] });
  await collection(page, 1).click();
  await rewrite(page, 'Well', 'At first', 'Then');
  // The field must now hold "Then". A page that kept handing out the thought it was loaded with
  // would offer "At first" again.
  await rewrite(page, 'Well', 'Then', 'At last');
});

test('twelve thoughts come in two pages', async ({ page, signedIn, door }) => {
  await inThoughts({ page, signedIn, door }, 12);
  expect(await readToEnd(page, seen(page, 'thought'), text(page, 'Thought 1'))).toHaveLength(12);
  // The twelve thoughts take exactly two requests, since a third would make the arrays differ in
  // length.
  expect(await sentTo(door, chatApi('getInnerThoughtList'))).toMatchObject([{ page: 1 }, { page: 2 }]);
});

test('earlier messages leave the view in its place, and a failure leaves the arrow', async ({
  page,
  signedIn,
  door,
}) => {
  await inThoughts({ page, signedIn, door }, 16);
  await text(page, 'Thought 13').click();
  await expect(text(page, 'Answer 13')).toBeInViewport();
  // The view starts with the question to thought 13 and goes to answer 16: four pairs, eight
  // messages.
  await expect(messages(page)).toHaveCount(8);
  const earlier = button(page, 'Earlier messages');

  await door('next', { path: AROUND, code: 500 });
  await earlier.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Each step names the topmost question before the press and the number of messages after it. Ten
  // are added twice, 8 to 18 to 28, and then the last five: questions and answers 1 and 2 and the
  // message that opens the chat, 33 in all.
  for (const [first, count] of [
    ['Question 13', 18],
    ['Question 8', 28],
    ['Question 3', 33],
  ] as const) {
    // The arrow is brought into view before measuring. Otherwise the click would scroll to it and
    // the shift would be blamed on the new messages.
    await earlier.scrollIntoViewIfNeeded();
    const top = async () => (await text(page, first).boundingBox())!.y;
    const before = await top();
    await earlier.click();
    await expect(messages(page)).toHaveCount(count);
    // The old first question may move by less than two pixels, which leaves room for rounding.
    expect(Math.abs((await top()) - before)).toBeLessThan(2);
  }
  await expect(earlier).toBeHidden();
  // Thought 16 is the newest, so one press finds nothing later and the button goes away.
  await button(page, 'Later messages').click();
  await expect(button(page, 'Later messages')).toBeHidden();
});

test('an edited thought shows in the detail, the list and the chat', async ({ page, signedIn, door }) => {
  // The asterisks are markup: the dialog shows the words without them, while the list of thoughts
  // shows the text as it was typed.
  const edited = '*sighs* "Stay"';
  const expectThought = async () => {
    await button(messages(page).filter({ hasText: 'Answer 2' }), 'Inner thought').click();
    await expect(page.getByRole('dialog')).toContainText('sighs "Stay"');
    // The dialog is closed and gone before the function returns, so it does not cover what the
    // test presses next.
    await button(page, 'Close').click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await inThoughts({ page, signedIn, door }, 2);
  await text(page, 'Thought 2').click();
  await rewrite(page, 'Answer 2', 'Thought 2', edited);
  await expectThought();
  await button(page, 'Back').click();
  await expect(text(page, edited)).toBeVisible();
  await button(page, 'Back').click();
  await expectThought();
});

test('the level page outlines the level of the open conversation', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { total_score: -20, enable_affinity: true });
  await seen(page, 'affinity').click();
  await page.getByText('Affection').click();
  await expect(seen(page, 'level')).toHaveCount(8);
  // The score of -20 is the upper border of -100 to -20, and the border has to belong to this
  // level.
  await expect(seen(page, 'level').and(page.locator('[aria-selected=true]'))).toHaveText('💢Annoyed-100~-20');
});

test('nobody reads or changes the conversations of somebody else', async ({ page, signedIn, door }) => {
  const { id: userId } = await door('user', { email: 'bo@example.com' });
  const { roleId } = await inChat({ page, signedIn, door });
  // The conversation belongs to the other user but has the same character, so a matching `roleId`
  // alone must not open it.
  const { conv_id: convId } = await door('chat', { userId, roleId, messages: ['A secret'] });
  const [collectId] = await door<string[]>('seed', { kind: 'collections', convId });
  const session = await storedSession(page);
  // One body serves all the calls, with the signed-in user's token and the other user's ids. The
  // same fields go to each name, whether it reads them or not.
  const ask = (name: string) =>
    page.request.post(chatApi(name), {
      headers: { 'Authorization-Token': session.access_token },
      data: { roleId, convId, collectId, title: 'Mine', isRead: false },
    });

  for (const name of [
    'updateConvTitle',
    'updateConvReadApi',
    'duplicateChatApi',
    'deleteChatApi',
    'deleteUserChatListApi',
    'getInnerThoughtList',
    'getInnerThoughtDetail',
    'getCollectChatMessagesDetail',
    'deleteCollectChatMessages',
  ])
    expect(await (await ask(name)).json(), name).toMatchObject({ code: 10008 });
  // These two need not refuse; it is enough that their answer does not contain the other user's
  // message.
  for (const name of ['getContextApi', 'getCollectChatMessagesListApi'])
    expect(await (await ask(name)).text(), name).not.toContain('A secret');
});
