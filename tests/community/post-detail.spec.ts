/*
 * Drives the detail page of a community post in a browser: its comment pages and orders, threads
 * of replies, deletions and a failed load. `inPost` signs in, seeds two posts with comments and
 * replies, and opens the first, so a failure meant for the first load must be arranged before it
 * is called. After that, `door` makes a chosen call fail or wait, the page is worked by hand, and
 * `sentTo` reads back which request bodies went out.
 */
import type { Page } from '@playwright/test';

import { member, openCards, POST_API } from '../support/community-steps';
import { expect, test } from '../support/kivotalk';
import { button, OFFLINE, scrollTo, seen, sentTo, words, type Tools } from '../support/steps';

const DETAIL = `${POST_API}get_post_detail`;
const COMMENT = `${POST_API}create_post_comment`;

const comment = (page: Page, text: string) => seen(page, 'comment').filter({ hasText: text });
const menu = (page: Page, name: string) => page.getByRole('menuitem', { name });

/** Opens "Post 1" from the feed. "Comment 1" is the oldest and has two replies. */
async function inPost(tools: Tools, count: number) {
  const { seed } = await member(tools);
  const [postId] = await seed('posts', { count: 2 });
  const [rootId] = await seed('post-comments', { postId, count });
  const replies = await seed('post-comments', { postId, parentId: rootId, count: 2 });
  await tools.page.goto('/community');
  await words(tools.page, 'Post 1').click();
  return { postId, rootId, replies };
}

test('comments come in pages, and a late page stays out of the other order', async ({
  page,
  door,
  signedIn,
}) => {
  await inPost({ page, door, signedIn }, 25);
  // The total counts replies as well: 25 comments and the 2 replies below the first make 27.
  await expect(words(page, /^27 replies/)).toBeVisible();
  // Page 1 is already on the screen, so the delay falls on page 2 of the "latest" order.
  await door('next', { path: DETAIL, delay: 2500 });
  // Listening starts before the scroll that causes the request. The page number in the body tells
  // this answer from the one for page 1 of the other order.
  const late = page.waitForResponse(
    (reply) => reply.url().endsWith(DETAIL) && reply.request().postDataJSON()?.page === 2,
  );
  // Newest first, 25 down to 6 are twenty comments, and reaching the twentieth makes the app ask
  // for page 2.
  await scrollTo(page, words(page, /^Comment 6$/));
  await scrollTo(page, button(page, 'Latest'), -700);
  // The button names the current order, and pressing it changes to "top" while page 2 of "latest"
  // is still under way.
  await button(page, 'Latest').click();
  await expect(words(page, /^Comment 1$/)).toBeInViewport();
  await late;
  // Scrolling on only after the late answer is in makes "top 2" the last request. An app that took
  // the late page for its own would break the list of calls below.
  await scrollTo(page, words(page, /^Comment 2$/));
  expect((await sentTo(door, DETAIL)).map(({ sort, page }) => `${sort} ${page}`)).toEqual([
    'latest 1',
    'latest 2',
    'top 1',
    'top 2',
  ]);
});

test('a reply to a reply: refused and kept, then sent into its thread', async ({ page, door, signedIn }) => {
  const { postId, rootId, replies } = await inPost({ page, door, signedIn }, 1);
  await button(page, 'View 2 replies').click();
  // With the thread open the rows are Comment 1, Reply 1 and Reply 2, so the last one is
  // `replies[1]`.
  await button(seen(page, 'comment').last(), 'Reply').click();
  const field = page.getByPlaceholder(/^Reply @/);
  await field.fill('Quite so');
  await door('next', { path: COMMENT, code: 500 });
  await button(page, 'Send').click();
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(field).toHaveValue('Quite so');

  // Nothing is typed again: the second press sends the text that the refusal left in the field.
  await button(page, 'Send').click();
  await expect(seen(page, 'comment').last()).toContainText(/Reply to .+: Quite so/);
  // Index 0 is the refused attempt. `rootId` stays the comment that heads the thread, while
  // `parentId` is the reply that was answered.
  expect((await sentTo(door, COMMENT))[1]).toEqual({
    content: 'Quite so',
    postId,
    rootId,
    parentId: replies[1],
    after: expect.any(Number),
  });
  await button(page, 'Hide 3 replies').click();
  await button(page, 'View 3 replies').click();
  // Two seeded replies and the new one make three, and closing and opening the thread again must
  // not fetch them a second time.
  expect(await sentTo(door, `${POST_API}get_second_comment`)).toHaveLength(1);
});

test('a reply into a closed thread shows the earlier ones; deletes reach the feed', async ({
  page,
  door,
  signedIn,
}) => {
  await inPost({ page, door, signedIn }, 1);
  await button(seen(page, 'comment'), 'Reply').click();
  await page.getByPlaceholder(/^Reply @/).fill('Me too');
  await button(page, 'Send').click();
  await expect(seen(page, 'comment')).toHaveText([/Comment 1/, /Reply 1/, /Reply 2/, /Me too/]);

  await button(comment(page, 'Me too'), 'More').click();
  await menu(page, 'Delete').click();
  await expect(button(page, 'Hide 2 replies')).toBeVisible();
  await page.getByPlaceholder('Tap here to say something...').fill('On top');
  await button(page, 'Send').click();
  await expect(comment(page, 'On top')).toBeVisible();
  // Comment 1, its two remaining replies and "On top" make 4; the deleted "Me too" no longer
  // counts.
  await expect(words(page, /^4 replies/)).toBeVisible();

  // The first "More" on the page belongs to the post itself, so this deletes the post and leaves
  // only Post 2 in the feed.
  await button(page, 'More').first().click();
  await menu(page, 'Delete').click();
  await expect(openCards(page)).toHaveText([/Post 2/]);
});

test('a post that did not load says so and offers no field', async ({ page, door, signedIn }) => {
  await door('next', { path: DETAIL, code: 500 });
  await inPost({ page, door, signedIn }, 1);
  await expect(words(page, OFFLINE)).toBeVisible();
  await expect(button(page, 'Send')).toBeHidden();
  // The arranged failure is used up by now, so pressing the message loads the post.
  await words(page, OFFLINE).click();
  await seen(page, 'comment')
    .getByRole('button', { name: /^More about/ })
    .click();
  await expect(page).toHaveURL(/\/role\//);
});
