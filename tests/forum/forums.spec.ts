/*
 * Drives the forum screens in a browser, from creating a forum to editing, listing, refreshing and
 * publishing, and checks what the user sees against what the server was asked and what was
 * charged. `door` is the tests' way behind the screen: it seeds data and makes a coming request to
 * a path fail or wait, so it has to be called before the press that sends that request. A `hold`
 * lasts until the matching `release`, and the checks between the two see the screen while the
 * reply is pending. The last test also posts to the API directly, with the session token taken
 * from the page.
 */
import { CODES } from '../../src/core/codes';
import { fromActionBar, inChat } from '../support/chat-steps';
import { storedSession } from '../support/device';
import { comments, dialogButton, path, publish, skipNotices, withForums } from '../support/forum-steps';
import { expectBalance, pullDown } from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { button, heading, OFFLINE, openTab, reported, scrollTo, seen, sentTo, words } from '../support/steps';

const TOPIC = 'Give your forum a catchy name!';
const FAILED = 'Something went wrong';

test('the first forum is free, the second is paid, and both are listed', async ({ page, signedIn, door }) => {
  const tools = { page, signedIn, door };
  await inChat(tools);
  await fromActionBar(page, 'Forum');
  await expect(words(page, 'No forum data')).toBeVisible();
  await button(page, 'Forum').click();
  await expect(page.getByRole('dialog')).toHaveText(/60 Hearts.*20 Hearts.*60 Hearts.*20 Hearts.*2 Hearts/);
  await dialogButton(page, 'Got it').click();

  await button(page, 'Create a new forum').click();
  await seen(page, 'template').first().click();
  await dialogButton(page, 'Got it').click();
  await expect(seen(page, 'price')).toHaveText('free');
  // The double press must create one forum only. The proof comes at the end of the test, where the
  // list of create requests has exactly two entries, one for this forum and one for the paid one.
  await button(page, 'Create').dblclick();
  await expect(heading(page, 'Campus Confessions')).toBeVisible();
  await expect(seen(page, 'post-hot')).toHaveCount(2);
  await expectBalance(tools, 100);

  await button(page, 'Back').click();
  await button(page, 'Customize theme').click();
  await expect(seen(page, 'price')).toHaveText('60');
  // The name holds `&`, `%`, `#` and `?`, which have a meaning of their own in an address. The
  // heading checked after creation must show them unchanged.
  await page.getByPlaceholder(TOPIC).fill('Tea & 100% #biscuits?');
  await button(page, 'Create').click();
  await expect(heading(page, 'Tea & 100% #biscuits?')).toBeVisible();
  // The free forum left the balance at 100, and this one costs the 60 shown as its price: 100 - 60
  // = 40.
  await expectBalance(tools, 40);

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  // The newest forum comes first. Given a list, `toHaveText` also demands exactly that many rows,
  // so a third forum would fail here.
  await expect(seen(page, 'forum')).toHaveText([/^Tea/, /^Campus/]);
  // The requests are in the order of sending: the chosen template went out as '1', the customized
  // theme as '0'. `toMatchObject` compares the length of the list too.
  expect(await sentTo(door, path('create_forum'))).toMatchObject([{ templateId: '1' }, { templateId: '0' }]);
  expect(await reported(tools, 'officialforum_create', 'diyforum_create')).toHaveLength(2);
});

test('an edit never saves a form that did not load, and keeps what the pickers held', async ({
  page,
  signedIn,
  door,
}) => {
  await skipNotices(page);
  const { userId } = await withForums({ page, signedIn, door });
  await door('seed', { kind: 'chats', userId, count: 5 });
  await page.goto('/forum-index');
  // Makes the form's own loading fail, so that Edit opens a form without the forum's data.
  await door('next', { path: path('get_forum'), drop: 'before' });
  await button(page, 'More about Campus Confessions').click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await expect(words(page, OFFLINE)).toBeVisible();
  // Pressed while the form is empty, Update must fetch the forum and not save it. The one member
  // appears afterwards, and the single `edit_forum` request expected at the end shows that this
  // press sent none.
  await button(page, 'Update').click();
  await expect(seen(page, 'member')).toHaveCount(1);

  await button(page, 'Select Roles').click();
  // A locator is looked up anew at each use, so `free` means whichever rows are unmarked at that
  // moment. After the next click, `free.first()` is already a different row.
  const free = page.getByRole('checkbox', { checked: false });
  await free.first().click();
  // A search hides the marked rows, and they stay marked.
  const search = page.getByPlaceholder('Search for characters');
  // The first line of the row's text serves as the search term. It must leave a single row, since
  // `free.click()` further down fails if it matches more than one.
  await search.fill((await free.last().innerText()).split('\n')[0]!);
  await search.press('Enter');
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await free.click();
  await search.clear();
  // One role was a member already, one was marked before the search and one during it, which makes
  // three. At three the unmarked rows are disabled, as the next line checks.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await expect(free.first()).toBeDisabled();
  await dialogButton(page, 'Confirm').click();
  await expect(seen(page, 'member')).toHaveCount(3);
  await button(page, 'Your Persona Annie').click();
  await page.getByRole('radio', { name: 'Annie 2' }).click();
  await dialogButton(page, 'Confirm').click();
  await button(page, 'Your Persona Annie 2').click();
  // Picks the other persona but closes without confirming, so the choice must be dropped.
  // Reopening and confirming at once then has to keep Annie 2, which fails if the picker remembers
  // the abandoned choice.
  await page.getByRole('radio', { checked: false }).click();
  await dialogButton(page, 'Close').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Your Persona Annie 2').click();
  await dialogButton(page, 'Confirm').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Your Persona Annie 2')).toBeVisible();

  await page.getByPlaceholder(TOPIC).fill('Renamed');
  await button(page, 'Update').click();
  await expect(heading(page, 'Renamed')).toBeVisible();
  await button(page, 'Back').click();
  await expect(seen(page, 'forum')).toHaveText(/^Renamed/);
  // One edit in all, carrying the three roles from the picker although only the name was changed
  // after it closed.
  expect((await sentTo(door, path('edit_forum'))).map(({ roleIds }) => (roleIds as []).length)).toEqual([3]);
});

test('the home keeps its rows through failures, and leaves only for a refused first page', async ({
  page,
  signedIn,
  door,
}) => {
  await withForums({ page, signedIn, door }, { count: 3 });
  await page.goto('/forum-index');
  await expect(seen(page, 'forum')).toHaveCount(3);
  await button(page, 'More about Backstage Pass').hover();
  await door('next', { path: path('get_forum_list'), drop: 'before' });
  await pullDown(page, 'Backstage Pass');
  await expect(words(page, FAILED)).toBeVisible();
  // One request for opening the page and one for the pull. The failed pull must leave the rows in
  // place, as the deletion below still needs them.
  expect(await sentTo(door, path('get_forum_list'))).toHaveLength(2);

  await door('next', { path: path('delete_forum'), code: 500 });
  // With the refusal held back, the screen can be seen in between: the row goes at once (3 to 2)
  // and returns when the refusal arrives (2 to 3). Without the hold, the count of 2 could pass too
  // quickly to be caught.
  await door('hold', { path: path('delete_forum') });
  await button(page, 'More about Backstage Pass').click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await dialogButton(page, 'Yes').click();
  await expect(seen(page, 'forum')).toHaveCount(2);
  await door('release', { path: path('delete_forum') });
  await expect(seen(page, 'forum')).toHaveCount(3);

  // Unlike the dropped pull above, this refusal meets the first page of a fresh load, when there
  // are no rows to keep, and the screen gives way to the one for creating a forum.
  await door('next', { path: path('get_forum_list'), code: 404 });
  await page.reload();
  await expect(heading(page, 'Create a new forum')).toBeVisible();
  await button(page, 'Back').click();
  await expect(words(page, 'No forum data')).toBeVisible();
});

test('a refresh explains first, charges once, and leaves the older posts in reach', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  const { userId } = await withForums(tools, { posts: 22 });
  // A price of 55 differs from the 20 named in the explanation of prices, so the screen and the
  // charge must both follow the seeded value.
  await door('seed', { kind: 'forum-prices', userId, refreshForumCost: 55 });
  await page.goto('/forum-index');
  await seen(page, 'forum').click();
  await expect(seen(page, 'price')).toHaveText('55');
  await button(page, 'Refresh').click();
  await dialogButton(page, 'Got it').click();
  // The first press only opened the explanation. Nothing may be requested, and so nothing charged,
  // before the user has read it.
  expect(await sentTo(door, path('refresh_forum_post'))).toEqual([]);

  // The wait is set up before the press, because a reply that arrived earlier than the wait would
  // be missed.
  const reply = page.waitForResponse(`**${path('refresh_forum_post')}`);
  await button(page, 'Refresh').dblclick();
  await expectBalance(tools, 45);
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first post of the reply must be on screen without scrolling. The scroll after it shows
  // that the posts from before the refresh can still be reached below the new ones.
  await expect(words(page, (await (await reply).json()).data.items[0].content)).toBeInViewport();
  await scrollTo(page, words(page, 'House rules, please read'));
  expect(await sentTo(door, path('refresh_forum_post'))).toHaveLength(1);

  // 45 hearts no longer cover a refresh at 55, so this press ends in the `empty_show` event and
  // leaves the balance alone.
  await button(page, 'Refresh').click();
  await expect.poll(() => reported(tools, 'empty_show')).toHaveLength(1);
  await expectBalance(tools, 45);
});

test('publishing: free after a question, then paid, and an own post can be deleted', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  await withForums(tools);
  await page.goto('/forum-index');
  await seen(page, 'forum').click();
  await button(page, 'Create Forum Post').click();
  const title = page.getByPlaceholder('Please enter the complete post title');
  // One character over the limit of 100. The refusal comes after the question is answered with
  // Yes, and the dialog must be gone so that the title can be corrected.
  await title.fill('x'.repeat(101));
  await button(page, 'Send').click();
  await dialogButton(page, 'Yes').click();
  await expect(words(page, 'Forum Topic cannot exceed 100 characters').first()).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await title.fill('First');
  await button(page, 'Send').click();
  await dialogButton(page, 'Yes').click();
  await expect(comments(page)).toHaveCount(8);
  await button(page, 'Collect').click();
  await button(page, 'Back').click();
  await expect(seen(page, 'post-new').filter({ hasText: 'First' })).toBeInViewport();
  await expectBalance(tools, 100);

  // A reply that comes after the user has left must not replace the screen.
  await door('hold', { path: path('create_forum_post') });
  await publish(page, 'Second');
  await button(page, 'Back').click();
  await door('release', { path: path('create_forum_post') });
  await expect(seen(page, 'post-new').filter({ hasText: 'Second' })).toBeInViewport();
  // The first post was free and the second costs 20: 100 - 20 = 80.
  await expectBalance(tools, 80);
  // Only First and Second were sent; the title with 101 characters never left the page.
  expect(await sentTo(door, path('create_forum_post'))).toHaveLength(2);

  await button(page, 'Back').click();
  await openTab(page, 'Mine');
  await openTab(page, 'Favorite');
  await expect(seen(page, 'post-favorite')).toHaveText(/^First/);
  await openTab(page, 'My Posts');
  // A press held for 800 ms brings up Delete, whereas a plain click on a post opens it.
  await seen(page, 'post-sent').filter({ hasText: 'First' }).click({ delay: 800 });
  await button(page, 'Delete').click();
  await dialogButton(page, 'Yes').click();
  await expect(seen(page, 'post-sent')).toHaveText([/^Second/]);
  await openTab(page, 'Favorite');
  // First was the only favourite, so deleting the post must empty this tab as well.
  await expect(words(page, 'No forum data')).toBeVisible();
});

test('nobody reaches another user’s forum, and nothing is charged for trying', async ({
  page,
  signedIn,
  door,
}) => {
  const { id: userId } = await door('user', { email: 'bob@example.com', password: 'a long password' });
  const [forumId] = await door<string[]>('seed', { kind: 'forums', userId });
  const { id: forumPostId } = await door<{ id: string }>('seed', { kind: 'forum-post', userId, forumId });
  await signedIn({ messages: 100 });
  await page.goto(`/forum-note-detail?forumPostId=${forumPostId}`);
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(button(page, 'Collect').or(button(page, 'Send'))).toHaveCount(0);

  // The calls below go straight to the API with the signed-in user's own token, so the refusals
  // have to come from the server and not from a screen that hides its buttons.
  const headers = { 'Authorization-Token': (await storedSession(page)).access_token };
  // One body serves all the calls in the loop: it holds the ids of the other user's forum and
  // post, and the fields for the calls that write.
  const data = { forumId, forumPostId, topic: 'Mine now', content: 'Hello', isCollected: true };
  const calls =
    'get_forum edit_forum delete_forum get_forum_post refresh_forum_post create_forum_post vote_forum_post ' +
    'collect_forum_post delete_forum_post get_forum_comment create_forum_comment add_more_forum_comment';
  for (const name of calls.split(' ')) {
    const { code } = await (await page.request.post(path(name), { headers, data })).json();
    // Either code counts as a refusal. The name is passed along so that a failure tells which call
    // let the user through.
    expect([404, CODES.userid_mismatch], name).toContain(code);
  }
  await expectBalance({ page, signedIn, door }, 100);
});
