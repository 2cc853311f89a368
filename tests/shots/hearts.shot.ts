/*
 * Registers the scenes around hearts: the store, the rewards, the history of what was spent, and a
 * chat with no messages left. Most open a tab with `onHeartsPage` and then buy something or press
 * one control.
 */
import { inChat, submit } from '../support/chat-steps';
import { balance, buy, onHeartsPage, PACK, PAYMENT } from '../support/hearts-steps';
import { expect } from '../support/kivotalk';
import { button, openTab } from '../support/steps';
import { scene } from './scene';

scene('hearts-store', (tools) => onHeartsPage(tools, 'store'));

scene('hearts-store-event', async (tools) => {
  await onHeartsPage(tools, 'store', { newyear_group: 'B' });
  await buy(tools.page, 'monthly pass: €6.99');
});

scene('hearts-store-waiting', async (tools) => {
  await onHeartsPage(tools, 'store', { newyear_group: 'B' });
  // Has to stand before `buy`, so that the failure meets the payment of this purchase.
  await tools.door('next', { path: PAYMENT, code: 500 });
  await buy(tools.page, '10000 ♥: €35.99');
});

scene('hearts-store-sheet', async (tools) => {
  await onHeartsPage(tools, 'store');
  await button(tools.page, PACK).click();
});

scene('hearts-rewards', (tools) => onHeartsPage(tools, 'reward'));

scene('hearts-top-up', async (tools) => {
  const { page } = tools;
  await onHeartsPage(tools, 'store', { newyear_group: 'B' });
  await buy(page, '2000 ♥: €8.49');
  // Retries until the balance reads 4100. This makes sure the purchase is booked before the Reward
  // tab is opened, where the claims follow.
  await expect(balance(page)).toHaveText('4100');
  await openTab(page, 'Reward');
  await button(page, 'L1: Claim').click();
  await button(page, '1/7: +50').click();
});

// The key ends the scene's name and the value is the label of the button to press.
for (const [name, control] of Object.entries({
  'gift-code': 'Redeem a gift code: Enter',
  rules: 'Cumulative Top-Up Event Rules',
  advertisement: 'Watch a short video: Watch',
}))
  scene(`hearts-${name}`, async (tools) => {
    await onHeartsPage(tools, 'reward', { newyear_group: 'B' });
    await button(tools.page, control).click();
  });

scene('hearts-history', async ({ page, door, signedIn }) => {
  const { id: userId } = await signedIn();
  await door('seed', { kind: 'hearts', userId, count: 12, amount: 50 });
  await page.goto('/cost-history');
});

// The letter is both the field `msg_group` and the end of the scene's name. With `messages` at 0,
// sending a text brings up the state to show.
for (const msg_group of ['A', 'B'])
  scene(`hearts-used-up-${msg_group}`, async (tools) => {
    await inChat(tools, { user: { messages: 0, msg_group } });
    await submit(tools.page, 'Are you still there?');
  });
