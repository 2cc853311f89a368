/*
 * Registers the scenes around chats: the list of conversations, the records of one chat,
 * connections, the invitation and the levels page. Two helpers carry the scenes inside a chat:
 * `history` and `records` both open one with `inChat`, seed more through `door` under the ids it
 * returns, and then leave by the action bar. The list scene goes further and rewrites an API reply
 * on its way to the page.
 */
import { fromActionBar, inChat } from '../support/chat-steps';
import { choose, swipeOpen, withChats } from '../support/conversation-steps';
import { button, seen, type Tools } from '../support/steps';
import { scene } from './scene';

scene('conversations-tab', async (tools) => {
  const { page, door } = tools;
  const { userId, chats } = await withChats(tools, 8, [0, 3]);
  await door('seed', { kind: 'favourites', userId, count: 9 });
  // Gives the rows different looks by their place. For places 0 to 7, the row at 0 is pinned,
  // those at 0, 3 and 6 have `is_read` false because 3 divides their place, and the one at 4 is
  // banned.
  const data = chats.map((chat, place) => ({
    ...chat,
    is_pinned: place === 0,
    is_read: place % 3 > 0,
    role_status: place === 4 ? 'banned' : 'public',
  }));
  // The route has to be set before the `goto`, or the first list would reach the page unchanged.
  await page.route('**/getUserChatListApi', async (route) => {
    const reply = await (await route.fetch()).json();
    // The server's own fields come first in the spread, so those of `data` win. The number of rows
    // follows `data` as well: where the reply has no row at a place, spreading `undefined` adds
    // nothing.
    await route.fulfill({
      json: { ...reply, data: data.map((row, place) => ({ ...reply.data[place], ...row })) },
    });
  });
  await page.goto('/chat-history');
  await swipeOpen(page, seen(page, 'conversation').nth(2));
});

scene('conversations-none', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/chat-history');
});

/**
 * Without an `entry` the scene stops after pressing More on the second record; with one, `choose`
 * picks it for that record. At least two records must be listed, or the step waits until it times
 * out.
 */
async function history(tools: Tools, entry?: string) {
  const { userId, roleId } = await inChat(tools, { messages: 9 });
  await tools.door('chat', { userId, roleId, messages: 41 });
  await fromActionBar(tools.page, 'Chat History');
  const row = seen(tools.page, 'record').nth(1);
  await (entry ? choose(tools.page, row, entry) : button(row, 'More').click());
}
scene('conversations-history', (tools) => history(tools));
scene('conversations-delete', (tools) => history(tools, 'Delete'));
scene('conversations-title', (tools) => history(tools, 'Edit Title'));

async function records(tools: Tools, kind: string, entry: string, count: number) {
  const { convId } = await inChat(tools, { messages: 5 });
  // Seeded before the list is opened from the action bar. A `count` of 0 serves the scenes of
  // empty lists.
  await tools.door('seed', { kind, convId, count });
  await fromActionBar(tools.page, entry);
}
scene('conversations-collections', (tools) => records(tools, 'collections', 'Favorites', 4));
scene('conversations-no-collections', (tools) => records(tools, 'collections', 'Favorites', 0));
scene('conversations-collection', async (tools) => {
  await records(tools, 'collections', 'Favorites', 1);
  // One record was seeded, so this click needs no `first()`.
  await seen(tools.page, 'record').click();
});
scene('conversations-thoughts', (tools) => records(tools, 'thoughts', 'Inner Thoughts', 6));
scene('conversations-thought', async (tools) => {
  await records(tools, 'thoughts', 'Inner Thoughts', 3);
  // `getByText` also fits parts of a text, so among ten or more thoughts numbered this way
  // 'Thought 10' would match too and the click would fail. Three keep it unambiguous.
  await tools.page.getByText('Thought 1').click();
});
scene('conversations-no-thoughts', (tools) => records(tools, 'thoughts', 'Inner Thoughts', 0));

scene('conversations-connections', async (tools) => {
  const { userId } = await withChats(tools, 3);
  await tools.door('seed', { kind: 'connections', userId, count: 7 });
  await tools.page.goto('/connection');
});

scene('conversations-invite', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/invite-conn?isFirstTime=1');
  await page.getByRole('checkbox').nth(2).click();
});

scene('conversations-levels', async ({ page, signedIn }) => {
  await signedIn();
  await page.goto('/afinity-level');
});
