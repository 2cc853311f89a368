/*
 * Checks the page of a single forum post: commenting, replying, loading more comments, voting,
 * collecting and liking. Most steps arm a fault for one path through `door`, press the control and
 * then compare the number of comments with the hearts left. A request dropped `before` leaves
 * nothing behind and may be sent again, while one dropped `after` has taken effect and must not be
 * repeated.
 */
import type { Page } from '@playwright/test';

import { commentField, comments, onPost, path } from '../support/forum-steps';
import { expectBalance } from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { button, reported, scrollTo, sentTo, words } from '../support/steps';

const COMMENT = path('create_forum_comment');
const loadNew = (page: Page) => page.getByRole('button', { name: 'Load new comments?' });

test('a reply comes back after a failure, and an anonymous one names nobody', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  await onPost(tools);
  await button(comments(page).nth(2), 'reply').click();
  await page.getByRole('switch').click();
  // The keys go to whatever has the focus, with no click on the field. It therefore also checks
  // that the field is ready for typing after reply and the switch were pressed.
  await page.keyboard.type('Quite so');
  await door('next', { path: COMMENT, drop: 'before' });
  await button(page, 'Send').click();
  await expect(words(page, 'Something went wrong')).toBeVisible();
  await expect(commentField(page)).toHaveValue('Quite so');
  await expect(comments(page)).toHaveCount(6);

  const [reply] = await Promise.all([page.waitForResponse(`**${COMMENT}`), button(page, 'Send').click()]);
  // Looks at the raw reply and not at the screen: the persona's name must not be sent at all for
  // an anonymous comment.
  expect(await reply.text()).not.toContain('Annie');
  // The 6 comments grow by two, the user's own at index 6 and one that answers it.
  await expect(comments(page)).toHaveCount(8);
  await expect(comments(page).nth(6)).toHaveText(/ME@.+: Quite so/);
  const [first, second] = await sentTo(door, COMMENT);
  // The second sending must equal the first, still aimed at the same parent and still anonymous. A
  // retry that restored only the text would fail here.
  expect(second).toEqual({ ...first, parentId: expect.any(String), isAnonymous: true });
  expect((await reported(tools, 'forumpost_comment'))[0]).toMatchObject({
    isAnonymous: 'Y',
    commentType: 'reply',
  });
  // Two sendings but one charge: 100 - 2 = 98.
  await expectBalance(tools, 98);
});

test('a comment whose reply is lost shows once, and is not offered for sending again', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  await onPost(tools);
  await commentField(page).fill('Only once');
  await door('next', { path: COMMENT, drop: 'after' });
  await button(page, 'Send').click();
  await expect(comments(page).filter({ hasText: 'reply' })).toHaveCount(8);
  await expect(commentField(page)).toBeEditable();
  // The field stays empty here, unlike after a request that never arrived, because offering the
  // text again would invite a second, paid copy.
  await expect(commentField(page)).toHaveValue('');
  // The same 8 as counted with a reply button above, so no provisional row is left beside the
  // stored comment.
  await expect(comments(page)).toHaveCount(8);
  await expectBalance(tools, 98);
});

test('a long thread ends up complete, with nothing twice, whatever was added or deleted on the way', async ({
  page,
  signedIn,
  door,
}) => {
  const tools = { page, signedIn, door };
  await onPost(tools, { comments: 65 });
  await expect(comments(page)).toHaveCount(20);
  await button(comments(page).first(), 'More').click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await expect(comments(page)).toHaveCount(19);
  await commentField(page).fill('Early');
  await button(page, 'Send').click();
  await expectBalance(tools, 98);
  await scrollTo(page, loadNew(page));
  // 65 seeded, less the deleted one, plus Early and its answer: 65 - 1 + 2 = 66. Both changes
  // happen after the first 20 were loaded, so they shift the pages still to come.
  await expect(comments(page)).toHaveCount(66);

  await loadNew(page).dblclick();
  await expect(comments(page)).toHaveCount(72);
  // The double press adds one batch of 6 (66 to 72) for one charge of 20 (98 to 78).
  await expectBalance(tools, 78);

  // Charged, but the reply is lost: what was paid for still shows.
  await page.waitForTimeout(500); // Any sooner, the press would count as part of the double tap.
  await door('next', { path: path('add_more_forum_comment'), drop: 'after' });
  await loadNew(page).click();
  await expect(comments(page)).toHaveCount(78);
  await expectBalance(tools, 58);
});

test('vote, favourite and like show at once and are taken back when refused', async ({
  page,
  signedIn,
  door,
}) => {
  await onPost({ page, signedIn, door }, { votes: [23, 17] });
  const options = page.getByRole('radio');
  const [collect, like] = [button(page, 'Collect'), button(comments(page).first(), 'Like')];
  const likes = Number(await like.innerText());
  for (const [name, control] of [
    ['vote_forum_post', options.first()],
    ['collect_forum_post', collect],
    ['like_forum_comment', like],
  ] as const) {
    // The refusal is used up by the first press, so the second press in the same round is
    // accepted.
    await door('next', { path: path(name), code: 500 });
    await Promise.all([page.waitForResponse(`**${path(name)}`), control.click()]);
    // `and` keeps the control only if it is itself marked as checked or selected, so a count of 0
    // means that the mark was taken back.
    await expect(page.locator('[aria-checked=true], [aria-selected=true]').and(control)).toHaveCount(0);
    await Promise.all([page.waitForResponse(`**${path(name)}`), control.dispatchEvent('click')]);
  }
  // The accepted vote leaves the loaded numbers as they were: 23 of 40 is 57.5%, shown as 58, and
  // 17 of 40 makes up the rest of 100. The reload then brings 24.
  await expect(options).toHaveText([/23 votes \(58%\)/, /17 votes \(42%\)/]);

  await page.reload();
  await expect(options.first()).toHaveText(/24 votes/);
  await expect(collect).toHaveAttribute('aria-selected', 'true');
  await expect(like).toHaveText(String(likes + 1));
});
