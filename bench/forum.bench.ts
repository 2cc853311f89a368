/*
 * Measures a forum thread of 200 comments: how many rows a like and a send draw again, and how
 * soon an own comment shows. Both watchers are installed before the thread is opened, because they
 * act only on pages loaded after them. Every count empties `drawn` first and reads its size once
 * the action has settled.
 */
import { commentField, comments, onPost } from '../tests/support/forum-steps';
import { expect, test } from '../tests/support/kivotalk';
import { button, scrollUntil } from '../tests/support/steps';
import { median, report } from './figure';
import { afterTap, watchBubbles, watchSights } from './probes';

test('a thread of 200 comments', async ({ page, signedIn, door }) => {
  await watchSights(page);
  await watchBubbles(page);
  await onPost({ page, signedIn, door }, { comments: 200 });
  // The thread arrives in parts, so it is scrolled until all 200 comments are in the page; rows
  // still loading would count as redrawn.
  await scrollUntil(page, () => expect(comments(page)).toHaveCount(200, { timeout: 100 }), 3000);
  await page.waitForTimeout(600);

  await page.evaluate(() => drawn.clear());
  await button(comments(page).last(), 'Like').click();
  await page.waitForTimeout(600);
  const rows = await page.evaluate(() => drawn.size);
  await report({ name: 'forum comments redrawn by a like, of 200', unit: '', value: rows, target: 1 });

  // The pointer leaving the liked row would draw that one again.
  await commentField(page).click();
  const old = await comments(page).count();
  await page.evaluate(() => drawn.clear());
  await commentField(page).fill('One more');
  await button(page, 'Send').click();
  // One send adds two rows, so 200 comments become 202.
  await expect(comments(page)).toHaveCount(old + 2);
  // The own comment and its answer.
  const fresh = await page.evaluate(() => drawn.size);
  await report({ name: 'forum comments drawn by a send', unit: '', value: fresh, target: 2 });

  const value = await median(async (run) => {
    // The run's number makes the text unique, so that a comment sent earlier cannot end the wait.
    const text = `Comment number ${run}`;
    await commentField(page).fill(text);
    await page.waitForTimeout(600);
    return afterTap(button(page, 'Send'), { selector: '[data-testid=comment]', text });
  });
  await report({
    name: 'own forum comment visible after the tap, 200 comments',
    unit: 'ms',
    value,
    target: 100,
  });
});
