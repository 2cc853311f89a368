/*
 * Counts how many cards of the community feed an unlock and an arriving comment draw again, and
 * how many cards the page holds while the feed is scrolled to its end. The set `drawn` collects
 * the ids of posts in which a component ran, so its size after an action is the number of cards
 * touched. watchBubbles works through an init script and so has to come before the page loads.
 */
import type { Page } from '@playwright/test';

import { lockedCards, member, openCards } from '../tests/support/community-steps';
import { expect, test } from '../tests/support/kivotalk';
import { button, scrollUntil, words } from '../tests/support/steps';
import { report } from './figure';
import { watchBubbles } from './probes';

/**
 * The first pause lets earlier drawing end before the set is emptied; the second lets late effects
 * of `act` still be counted.
 */
async function reportRedrawn(page: Page, name: string, act: () => Promise<unknown>) {
  await page.waitForTimeout(600);
  await page.evaluate(() => drawn.clear());
  await act();
  await page.waitForTimeout(600);
  await report({ name, unit: '', value: await page.evaluate(() => drawn.size), target: 1 });
}

test('feed', async ({ page, signedIn, door }) => {
  await watchBubbles(page);
  const { userId, seed } = await member({ page, signedIn, door });
  const [postId] = await seed('posts', { count: 197 });
  // A free unlock also changes the count on the other locked cards; a paid one leaves them alone.
  await seed('post-quota');
  await page.goto('/community');
  await button(page, 'New posts. Tap to refresh.').click();
  await button(lockedCards(page).first(), 'Unlock').click();

  await reportRedrawn(page, 'cards redrawn by an unlock', async () => {
    await button(page.getByRole('dialog'), 'Unlock').click();
    await expect(lockedCards(page)).toHaveCount(2);
  });
  await reportRedrawn(page, 'cards redrawn by an arriving comment', async () => {
    await door('socket', { userId, event: 'updatePostV2', data: { postId, content: 'Just arrived' } });
    await expect(words(page, 'Just arrived')).toBeAttached();
  });

  let most = 0;
  await scrollUntil(page, async () => {
    // Counted ahead of the check that may throw, so that attempts which have not reached the last
    // post add to the maximum too.
    most = Math.max(most, await openCards(page).or(lockedCards(page)).count());
    await expect(words(page, 'Post 197')).toBeInViewport({ timeout: 100 });
  });
  await report({ name: 'cards held while scrolling through 200 posts', unit: '', value: most, target: 30 });
});
