/*
 * Measures the chat in a real browser: how long tab changes, the opening of a chat and a sent
 * message take to show, how many old bubbles a send draws again, and what memory stays after many
 * visits. Times come from afterTap, which needs the `timeOf` that watchSights puts into the page,
 * so the hook below runs ahead of the first navigation. Counts come from the set `drawn`, which is
 * there only after watchBubbles. Each result goes with its target through report.
 */
import type { Page } from '@playwright/test';

import {
  CONTEXT,
  field,
  inChat,
  prepareChat,
  rows,
  scrollToTop,
  send,
  typingDots,
} from '../tests/support/chat-steps';
import { GIFT_SEEN } from '../tests/support/community-steps';
import { expect, keep, test } from '../tests/support/kivotalk';
import { button } from '../tests/support/steps';
import { median, report } from './figure';
import { afterTap, heap, watchBubbles, watchSights } from './probes';

const MESSAGE = '[data-testid=message]';
const CONVERSATION = '[data-testid=conversation]';

/**
 * Waits until no bubble is left in the page, or the next afterTap on MESSAGE could be answered by
 * a bubble of the chat just left.
 */
async function leaveChat(page: Page) {
  await button(page, 'Back').click();
  await expect(page.locator(MESSAGE)).toHaveCount(0);
}

/** Lets what the last step began come to rest. */
const rest = (page: Page) => page.waitForTimeout(600);

test.beforeEach(({ page }) => watchSights(page));

test('tabs and opening', async ({ page, signedIn, door }) => {
  const { userId } = await prepareChat({ signedIn, door }, { messages: 20 });
  for (const kind of ['posts', 'characters']) await door('seed', { kind, userId, count: 20 });
  await keep(page, GIFT_SEEN);
  await page.goto('/');
  const toTab = (name: string) => page.getByTestId(`tab-${name}`);
  const changeTo = (name: string, content: string) =>
    median(async () => {
      // Each of the seven runs starts from the same tab, so that each is a real change.
      await toTab('index').click();
      await rest(page);
      // Content below an aria-hidden element does not count, so a screen that stays in the page
      // behind another one cannot end the measurement early.
      return afterTap(toTab(name), { selector: `${content}:not([aria-hidden=true] *)` });
    });

  const slowest = Math.max(
    await changeTo('community', '[data-testid$=post]'),
    await changeTo('profile', '[data-testid=plan-card]'),
    await changeTo('chat-history', CONVERSATION),
  );
  await report({ name: 'tab change, the slowest', unit: 'ms', value: slowest, target: 100 });

  const opening = await median(async () => {
    await rest(page);
    // The wait is set up before the tap, since a quick reply could otherwise be over before anyone
    // listens.
    const reply = page.waitForEvent('requestfinished', (request) => request.url().endsWith(CONTEXT));
    const took = await afterTap(page.locator(CONVERSATION), { selector: MESSAGE });
    const { requestStart, responseEnd } = (await reply).timing();
    await leaveChat(page);
    // With 420 ms from tap to bubble and a request running from 5 to 125, 300 ms remain for the
    // app itself.
    return took - (responseEnd - requestStart);
  });
  await report({
    name: 'chat of 20 messages open, without the reply time',
    unit: 'ms',
    value: opening,
    target: 300,
  });
});

async function ownMessage(page: Page, name: string) {
  const value = await median(async (run) => {
    // A new text in each run keeps afterTap from finding the bubble of the run before.
    const text = `Message number ${run}`;
    await field(page).fill(text);
    await rest(page);
    const took = await afterTap(button(page, 'Send'), {
      selector: MESSAGE,
      text,
    });
    await expect(typingDots(page)).toBeHidden();
    return took;
  });
  await report({ name, unit: 'ms', value, target: 100 });
}

test('sending', async ({ page, signedIn, door }) => {
  await inChat({ page, signedIn, door }, { messages: 19 });
  await ownMessage(page, 'own message visible after the tap');
});

test('sending in a long chat', async ({ page, signedIn, door }) => {
  await watchBubbles(page);
  await inChat({ page, signedIn, door }, { messages: 401 });
  // Older messages come in as the list nears its top, so the scroll is repeated until all 401 rows
  // are there.
  await expect(async () => {
    await scrollToTop(page);
    expect(await rows(page).count()).toBe(401);
  }).toPass({ intervals: [300] });
  await rest(page);

  const old = await page.evaluate(() => [...drawn]);
  await page.evaluate(() => drawn.clear());
  await send(page, 'One more');
  await rest(page);
  // Only ids drawn before the send are kept, which leaves out the new message and its answer.
  const again = (await page.evaluate(() => [...drawn])).filter((id) => old.includes(id));
  // The reply that was the last one has to take off its controls.
  await report({
    name: `old bubbles redrawn by a send, of ${old.length}`,
    unit: '',
    value: again.length,
    target: 1,
  });
  await ownMessage(page, 'own message visible after the tap, 400 messages');
});

test('memory', async ({ page, signedIn, door }) => {
  await prepareChat({ signedIn, door }, { messages: 20 });
  await page.goto('/chat-history');
  const afterVisits = async (count: number) => {
    for (let visit = 0; visit < count; visit++) {
      await rest(page);
      await page.locator(CONVERSATION).click();
      await expect(rows(page)).toHaveCount(20);
      await leaveChat(page);
    }
    await page.waitForTimeout(4000);
    return heap(page);
  };
  // The visits add up: 2, then 18 more, make 20. If 50 MB are held after the first two, 60 are
  // allowed at the end.
  const against = await afterVisits(2);
  const value = await afterVisits(18);
  await report({
    name: 'memory after 20 chats, against after 2',
    unit: 'MB',
    value,
    against,
    target: against * 1.2,
  });
});
