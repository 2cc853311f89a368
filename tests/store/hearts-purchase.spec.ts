import type { Page } from '@playwright/test';

import { ASK, hearts, inChat, prepareChat, send, submit } from '../support/chat-steps';
import {
  balance,
  BILL,
  buy,
  choose,
  closeNotice,
  DAY,
  expectHearts,
  onHeartsPage,
  PACK,
  PAYMENT,
  reports,
  standIn,
  tapTwice,
  unfinished,
} from '../support/hearts-steps';
import { expect, test } from '../support/kivotalk';
import { fromDrawer } from '../support/profile-steps';
import { button, sentTo, signInWithPassword, words } from '../support/steps';

const WILL_FOLLOW = /Your hearts will follow/;

/**
 * A text can match more than one element, and Playwright's strict mode would then fail, so the
 * first is taken.
 */
const notice = (page: Page, text: string | RegExp) => words(page, text).first();

test('a pack is credited, consumed and can be bought again', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  // The starting balance for the sums below: 100 + 400 = 500, and after the second purchase 900.
  const { id } = await signedIn({ messages: 100 });
  await page.goto('/profile');
  await page.getByText('My Hearts').click();
  await tapTwice(page, PACK);
  await expect(page.getByRole('progressbar')).toBeAttached();
  await expect(standIn(page)).toContainText('400 hearts for €1.99');
  await choose(page, 'Buy');
  await expectHearts(tools, 500);
  // Crediting and finishing are separate steps. The second purchase waits until the store holds
  // nothing unfinished from the first.
  await expect.poll(() => unfinished(door, id)).toEqual([]);
  await buy(page);
  await expectHearts(tools, 900);
  await button(page, 'History').click();
  // Two rows for two purchases show that neither was credited twice or merged.
  await expect(words(page, '+400')).toHaveCount(2);
  expect(await sentTo(door, BILL)).toEqual([]);
});

test('a cancelled purchase is silent, a failed one says why', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  await onHeartsPage(tools, 'store');
  await buy(page, PACK, 'Cancel');
  // Queued after the cancelled purchase, so that the 503 meets the next request for an offer.
  await door('next', { path: '/fake-store/offer', status: 503 });
  await button(page, PACK).click();
  await expect(notice(page, 'Purchase unavailable')).toBeVisible();
  // The report travels separately from the notice, so it is polled. A length of one also shows
  // that the cancelled purchase reported nothing.
  await expect.poll(() => reports(door, 'SDK支付失败')).toHaveLength(1);
  await buy(page, PACK, 'Fail');
  await expect(notice(page, 'Purchase failed')).toBeVisible();
  await closeNotice(page);
  // Neither cancelling nor failing may change the starting 100.
  await expectHearts(tools, 100);
});

// 'before' loses the request before the server credits it; 'after' loses only the reply to a
// credit that has been made. Both have to end at 100 + 400 = 500.
for (const drop of ['before', 'after'])
  test(`a hand-in lost ${drop} the credit ends in one credit`, async ({ page, door, signedIn }) => {
    const tools = { page, door, signedIn };
    const { id } = await onHeartsPage(tools, 'store');
    await door('next', { path: PAYMENT, drop, times: 2 });
    await buy(page);
    await expect(notice(page, WILL_FOLLOW)).toBeVisible();
    await closeNotice(page);

    // With a purchase still open, another tap on the pack must not start a second payment: the
    // notice returns and the store's dialog stays hidden.
    await button(page, PACK).click();
    await expect(notice(page, WILL_FOLLOW)).toBeVisible();
    await expect(standIn(page)).toBeHidden();
    // Even when the server has already credited the hearts, the page shows 100, because no reply
    // has told it otherwise.
    await expect(balance(page)).toHaveText('100');

    // The restart hands the purchase in again. For 'after' the server has to recognise it, or the
    // balance would be 900.
    await page.reload();
    await expectHearts(tools, 500);
    await expect.poll(() => unfinished(door, id)).toEqual([]);
    expect(await reports(door, '支付重试')).not.toEqual([]);
    // Reports may describe the retry but must not carry the purchase token.
    expect(JSON.stringify(await door('received', { kind: 'reports' }))).not.toContain('fake-token');
  });

test('an app that is killed before it hands in credits at its next start', async ({
  page,
  door,
  signedIn,
}) => {
  const tools = { page, door, signedIn };
  const { id } = await onHeartsPage(tools, 'store');
  // The handler neither continues nor answers, so the hand-in hangs and never reaches the server.
  // It applies once, which lets the next start's request through.
  await page.route(`**${PAYMENT}`, () => {}, { times: 1 });
  // Listening starts together with the purchase, so the request can't slip by before the wait
  // begins.
  await Promise.all([page.waitForRequest(`**${PAYMENT}`), buy(page)]);
  // Not even the device's note of it has survived.
  await page.evaluate(() => localStorage.removeItem('PAY_GROUP_KEY'));
  // With the note gone, the store's own list of unfinished purchases is what remains to recover
  // from.
  await page.goto('/');
  await expect.poll(() => unfinished(door, id)).toEqual([]);
  await page.goto('/messages');
  await expectHearts(tools, 500);
});

test('a pending payment is credited when it arrives', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const { id } = await onHeartsPage(tools, 'store');
  await buy(page, PACK, 'Pay later');
  await expect(notice(page, 'Payment still open')).toBeVisible();
  // An unpaid purchase must not be handed in.
  expect(await sentTo(door, PAYMENT)).toEqual([]);
  // The payment completes while the page stays open. There is no reload, so the app has to notice
  // it and also remove the notice itself.
  await door('purchase', { userId: id, to: 'purchased' });
  await expectHearts(tools, 500);
  await expect(notice(page, 'Payment still open')).toBeHidden();
});

test('a purchase waits for the account that paid for it', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const ann = await onHeartsPage(tools, 'store');
  // Ben gets Ann's password, so signIn needs just the address. His 7 hearts can't be mistaken for
  // Ann's 100.
  await door('user', { email: 'ben@example.com', password: ann.password, messages: 7 });
  // The hand-in is refused with 401, which sends the app to the login page while the purchase is
  // still unfinished.
  await door('next', { path: PAYMENT, code: 401 });
  await buy(page);

  const signIn = async (email: string) => {
    await expect(page).toHaveURL(/login/);
    await page.goto('/email');
    await signInWithPassword(page, email, ann.password);
    await expect(page.getByTestId('tab-index')).toBeVisible();
  };
  await signIn('ben@example.com');
  await page.goto('/messages');
  await button(page, PACK).click();
  await expect(notice(page, /waiting for another account/)).toBeVisible();
  await expectHearts(tools, 7, 'ben@example.com');
  // The one request is Ann's refused one. Ben's session has sent none, or her hearts could have
  // gone to him.
  expect(await sentTo(door, PAYMENT)).toHaveLength(1);

  await page.goto('/profile');
  await fromDrawer(page, 'Log Out');
  await signIn(ann.email);
  // The home tab hands it in; nobody has to look into the store.
  await expect.poll(() => unfinished(door, ann.id)).toEqual([]);
  await page.goto('/messages');
  await expectHearts(tools, 500);
});

// The second value is the number of calls to BILL expected for the group.
for (const [pay_group, bills] of [
  ['A', 1],
  ['B', 0],
] as const)
  test(`out of hearts: pay group ${pay_group} buys in a shared chat`, async ({ page, door, signedIn }) => {
    const user = { messages: 0, msg_group: 'B', pay_group };
    const { roleId } = await prepareChat({ door, signedIn }, { user });
    await page.goto(`/chat/${roleId}?isShare=true`);
    await expect(page.getByTestId('message')).toBeVisible();
    await submit(page, 'Hello?');
    await button(page, '€1.99 / 400').click();
    await expect(standIn(page)).toContainText('€1.99');
    await choose(page, 'Buy');
    // The notice has to disappear without leaving the chat, so that the message can be sent there.
    await expect(words(page, /No hearts left/)).toBeHidden();
    await expect(hearts(page)).toContainText('400');
    await send(page, 'Here I am');
    // Once the message is sent the counter has to move away from 400, which shows that the bought
    // hearts can be spent.
    await expect(hearts(page)).not.toContainText('400');
    const sent = await sentTo(door, BILL);
    // The array's length is compared as well: for B it is empty, so a single call would fail the
    // test.
    expect(sent).toMatchObject(Array(bills).fill({ source: 'empty', productId: '400messages' }));
  });

for (const [link, shown] of [
  ['Get More Hearts', 'heart packs'],
  ['Check Daily Reward', 'Daily check-in'],
] as const)
  test(`out of hearts: "${link}" opens its tab`, async ({ page, door, signedIn }) => {
    await inChat({ page, door, signedIn }, { user: { messages: 0 } });
    // The wait is set up before the message is sent, so a fast reply is not missed. The links are
    // looked for after the server has answered.
    await Promise.all([page.waitForResponse(`**${ASK}`), submit(page, 'Hello?')]);
    await words(page, link).click();
    await expect(words(page, shown)).toBeVisible();
    // The address carries where the visitor came from, for either link.
    await expect(page).toHaveURL(/from=empty&source=empty/);
    await button(page, 'Back').click();
    await expect(hearts(page)).toBeVisible();
    // Coming back must not bring up the old notice again.
    await expect(words(page, 'No hearts left.')).toBeHidden();
  });

test('the monthly pass gives its hearts once a day', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  const CLAIM = '/api/app/user/claimMonthlyPassApi';
  await onHeartsPage(tools, 'store');
  await buy(page, 'monthly pass: €6.99');
  // The pass brings 600 hearts at once: 100 + 600 = 700. The daily claim is separate.
  await expectHearts(tools, 700);
  await expect(button(page, 'monthly pass: Claim').getByTestId('red-dot')).toBeVisible();
  await tapTwice(page, 'monthly pass: Claim');
  await button(page, 'monthly pass: Claimed').click();
  await expectHearts(tools, 780);
  // Two requests reached the server, yet the balance rose by 80 only once, from 700 to 780.
  expect(await sentTo(door, CLAIM)).toHaveLength(2);

  // Moves the server to the next day; the reload then fetches the pass's new state.
  await door('clock', { advance: DAY });
  await page.reload();
  await expect(words(page, 'Your pass runs for 29 more days')).toBeVisible();
  // The claim is credited but its reply is lost. The button still has to end as claimed, with 780
  // + 80 = 860.
  await door('next', { path: CLAIM, drop: 'after' });
  await button(page, 'monthly pass: Claim').click();
  await expect(button(page, 'monthly pass: Claimed')).toBeVisible();
  await expectHearts(tools, 860);
});

test('the promotion shows for its group only, and keeps its promise', async ({ page, door, signedIn }) => {
  const tools = { page, door, signedIn };
  // One locator for three kinds of text, so the counts below add up all their occurrences. It is
  // evaluated anew at each check.
  const promotion = words(page, /BIG SALE 0\/1|100% MORE|Event Duration:2026\.2\.13/);
  await onHeartsPage(tools, 'store');
  await expect(promotion).toHaveCount(0);
  await door('user', { email: 'ann@example.com', newyear_group: 'B' });
  // Opens the app afresh after the group has changed and waits for the home tab before going back
  // to the store.
  await page.goto('/');
  await expect(page.getByTestId('tab-index')).toBeVisible();
  await page.goto('/messages');
  await expect(promotion).toHaveCount(9);
  await expect(button(page, '400 ♥: €0.99')).toHaveText('€0.99 €1.99');
  await buy(page);
  // The promotion doubles the pack: 100 + 2 × 400 = 900.
  await expectHearts(tools, 900);
  // One promotional text fewer than before, as the purchase has used up part of the offer.
  await expect(promotion).toHaveCount(8);
});
