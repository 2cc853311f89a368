/*
 * Runs the purchase driver against a made-up store and service, and checks who gets which answer,
 * what the user record and the device keep, and which toasts and reports follow. `start` loads
 * fresh modules, fills in a fake store and returns handles with which a test plays the store
 * (`deliver`, `fail`) and the service (`reply`). Payment requests stay open until `reply` answers
 * them; other requests are answered at once. The store's listeners are known only after the
 * driver's first connection, so a test calls `pay`, `retryPurchases` or `initIapConnection` before
 * it delivers or fails anything.
 */
import type { StoreItem } from '@/core/api/hearts-records';
import type { ApiResponse } from '@/core/endpoint';
import type { Billing, StorePurchase } from '@/platform/billing-types';

jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
jest.mock('@/platform/log');
jest.mock('@/core/reports', () => ({ sendReport: jest.fn() }));
// Left empty here because `start` fills this very object, which the driver then imports.
jest.mock('@/platform/billing', () => ({ billing: {} }));
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: {},
  // A readable hash lets a test say whose purchase it is: "hash of ann" is both what `buy`
  // receives for Ann and what `paid` carries by default.
  digestStringAsync: async (_: unknown, text: string) => `hash of ${text}`,
}));
// With the clock standing still, a time limit in the driver runs out only when a test moves the
// time on.
jest.useFakeTimers();

/**
 * Moves no time, but lets the promise chains run on as far as they can without a reply.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

const paid = (productId: string, fields?: Partial<StorePurchase>): StorePurchase => ({
  productId,
  transactionId: '',
  purchaseToken: `token of ${productId}`,
  packageNameAndroid: 'app',
  purchaseState: 'purchased',
  transactionDate: 1,
  obfuscatedAccountIdAndroid: 'hash of ann',
  ...fields,
});

/** A freshly started app with Ann signed in, a store, and a service whose replies the test gives by hand. */
function start(unfinished: StorePurchase[] = []) {
  // The driver keeps its open sheet, its listening flag and its last refusal in module variables,
  // so they would leak from test to test. The modules are required after the reset because imports
  // at the top would be other instances than those the driver sees.
  jest.resetModules();
  const { billing } = require('@/platform/billing') as { billing: Billing };
  const { storage } = require('@/platform/storage') as typeof import('@/platform/storage');
  const { store, resetStore } = require('@/state/store') as typeof import('@/state/store');
  const { updateUser } = require('@/state/user') as typeof import('@/state/user');
  const { updateShowMsgLimitPopup } = require('@/state/chat') as typeof import('@/state/chat');
  const { setSender } = require('@/core/endpoint') as typeof import('@/core/endpoint');
  const { registerToastHost } = require('@/core/toast') as typeof import('@/core/toast');
  const { sendReport } = require('@/core/reports') as { sendReport: jest.Mock };

  let listeners: Parameters<Billing['listen']>;
  Object.assign(billing, {
    listen: (...given) => (listeners = given),
    connect: async () => {},
    products: async () => [],
    buy: async () => {},
    // Gives a copy, so that a later `deliver` does not add to a list the driver has already
    // received.
    unfinished: async () => [...unfinished],
    // Finishing takes out all entries with that token, so a purchase that was delivered twice
    // disappears as a whole.
    finish: async ({ purchaseToken }) => {
      unfinished = unfinished.filter((purchase) => purchase.purchaseToken !== purchaseToken);
    },
  } satisfies Billing);

  const handIns: { productId: string; answer: (reply: ApiResponse) => void }[] = [];
  setSender(
    ({ url, data }) =>
      new Promise((answer) => {
        // A payment is held back in `handIns` for the test to answer. Anything else gets 777
        // hearts at once, so a balance of 777 in the first table shows that it came from another
        // call than the payment.
        if (url.endsWith('process_payment')) handIns.push({ ...(data as StorePurchase), answer });
        else answer({ code: 0, msg: '', data: { messages: 777 } });
      }),
    { poster: '' },
  );
  const toasts: unknown[] = [];
  registerToastHost({ show: ({ text1 }) => toasts.push(text1), hide: () => {} });
  const signIn = (id: string, fields = {}) =>
    store.dispatch(updateUser({ id, messages: 100, meal_status: 'none', ...fields }));
  signIn('ann');
  const driver = require('./purchase') as typeof import('./purchase');

  return {
    ...driver,
    ...{ billing, storage, signIn, handIns, toasts },
    showPopup: (isOpen: boolean) => store.dispatch(updateShowMsgLimitPopup(isOpen)),
    showsPopup: () => store.getState().chat.showPopups.showMsgLimitPopup,
    // Returns the promise without settling, so that a test can still change the session or the
    // popup while the bill is being written.
    quickBuy() {
      store.dispatch(updateShowMsgLimitPopup(true));
      return driver.buyProduct('small', 'empty', { popup: 'showMsgLimitPopup' });
    },
    signOut: () => store.dispatch(resetStore()),
    user: () => store.getState().user.user,
    // Ask again after a `finish`, which replaces the array; one fetched earlier would still hold
    // the finished purchase.
    unfinished: () => unfinished,
    reports: () => sendReport.mock.calls.map(([, title]) => title as string),
    /** Opens the sheet; the result is written into what it gives. */
    async pay(productId: string) {
      // As long as `result` is undefined, the `pay` has not been answered. Awaiting `pay` itself
      // would block the test, as the answer depends on a later `deliver` or `fail`.
      const sheet: { result?: unknown } = {};
      void driver.payInstance.pay(productId).then((result) => (sheet.result = result));
      await settle();
      return sheet;
    },
    deliver(purchase: StorePurchase) {
      // The purchase is listed before the listener hears of it, so it counts as unfinished until
      // the driver finishes it.
      unfinished.push(purchase);
      listeners[0](purchase);
      return settle();
    },
    fail(code: string) {
      listeners[1]({ code });
      return settle();
    },
    // `remains` is a text here, while the tests expect the number 500 in the user record.
    reply(productId: string, code: number, data: unknown = { remains: '500', mealStatus: 'standard' }) {
      // Takes the latest hand-in of the product, since a retry can add a second one. Answering one
      // that already has its answer changes nothing, and without any hand-in this throws.
      handIns.findLast((handIn) => handIn.productId === productId)!.answer({ code, msg: '', data });
      return settle();
    },
  };
}

// The columns are the service's code, the answer to `pay`, the user record afterwards, and whether
// the purchase stays on the device and unfinished in the store. After 500 it must stay in both
// places, or nothing would be left to retry.
test.each([
  [0, { success: true }, { messages: 500, meal_status: 'standard' }, false],
  [10002, { success: false }, { messages: 777, meal_status: 'none' }, false],
  [500, { success: false }, { messages: 100, meal_status: 'none' }, true],
])('the reply %i', async (code, result, user, stays) => {
  const app = start();
  const sheet = await app.pay('small');
  await app.deliver(paid('small'));
  // The purchase is on the device before the service replies, so an app that is closed in between
  // can still hand it in.
  expect(app.storage.get('PAY_GROUP_KEY')).toContain('token of small');
  await app.reply('small', code);
  expect(sheet.result).toEqual(result);
  expect(app.user()).toMatchObject(user);
  expect([!!app.storage.get('PAY_GROUP_KEY'), app.unfinished().length > 0]).toEqual([stays, stays]);
  expect(app.toasts).toEqual(stays ? ['Payment received'] : []);
  expect(app.reports()).toEqual(code ? ['SDK支付成功', '服务器处理完成'] : ['SDK支付成功']);
});

test('two purchases at once: each buyer gets the answer to their own', async () => {
  const app = start();
  const first = await app.pay('small');
  await app.deliver(paid('small'));
  // A second sheet can open here because the delivery released the first one before its hand-in
  // was answered.
  const second = await app.pay('large');
  await app.deliver(paid('large'));
  await app.reply('small', 0);
  expect([first.result, second.result]).toEqual([{ success: true }, undefined]);
  // Crediting the small purchase must not remove the kept entry of the large one.
  expect(app.storage.get('PAY_GROUP_KEY')).toContain('token of large');
  await app.reply('large', 500);
  expect(second.result).toEqual({ success: false });
});

test('an old purchase neither delays an open sheet nor answers for it', async () => {
  // The same purchase is unfinished in the store and kept on the device, yet one token must lead
  // to one hand-in.
  const app = start([paid('small')]);
  app.storage.set('PAY_GROUP_KEY', JSON.stringify(paid('small')));
  const buy = jest.spyOn(app.billing, 'buy');
  const sheet = await app.pay('small');
  // The old hand-in has no reply at this point, so the sheet did not wait for it.
  expect(buy).toHaveBeenCalledWith('small', 'hash of ann');
  expect(app.handIns).toHaveLength(1);
  await app.reply('small', 0);
  // The credit for the old purchase left the sheet open; the buyer's cancelling is what answers
  // it, without a toast or a failure report.
  await app.fail('user-cancelled');
  expect(sheet.result).toEqual({ success: false, cancelled: true });
  expect([app.toasts, app.reports()]).toEqual([[], ['支付重试', 'SDK支付成功']]);
});

test('a retry that was quicker than the store’s own word is still a success', async () => {
  const app = start();
  const sheet = await app.pay('small');
  // Puts the purchase into the store's list without calling the listener, so the retry finds it
  // first.
  app.unfinished().push(paid('small'));
  void app.retryPurchases();
  await settle();
  await app.reply('small', 0);
  await app.deliver(paid('small'));
  // In the first table this code alone means no success. The buyer must still get one, because the
  // retry has already credited the same purchase.
  await app.reply('small', 10002);
  expect([sheet.result, app.toasts]).toEqual([{ success: true }, []]);
});

test.each([
  ['the own', {}, 1],
  ['one without an account', { obfuscatedAccountIdAndroid: '' }, 1],
  ['that of another account', { obfuscatedAccountIdAndroid: 'hash of ben' }, 0],
  ['one that is not paid yet', { purchaseState: 'pending' as const }, 0],
])('hand-ins of an unfinished purchase, %s', async (_, fields, count) => {
  const app = start([paid('small', fields)]);
  // Not awaited: the promise ends only when the hand-ins do, and these get no reply here.
  void app.payInstance.initIapConnection();
  await settle();
  expect(app.handIns).toHaveLength(count);
});

test('a kept purchase is handed in also while the store cannot be reached', async () => {
  const app = start();
  app.storage.set('PAY_GROUP_KEY', JSON.stringify(paid('small')));
  // With `connect` failing, the store's list comes back empty and only the kept purchase is left
  // to hand in. A failing `finish` must not cost the buyer the new balance.
  app.billing.connect = app.billing.finish = () => Promise.reject(new Error('No store'));
  void app.retryPurchases();
  await settle();
  await app.reply('small', 0);
  expect(app.user()?.messages).toBe(500);
});

test('a full device stops nothing', async () => {
  const app = start();
  const sheet = await app.pay('small');
  // Replaced after the sheet is open, so both keeping the purchase and removing it again fail. The
  // credit and the store's `finish` must go through regardless.
  app.storage.set = app.storage.remove = () => {
    throw new Error('Full');
  };
  await app.deliver(paid('small'));
  await app.reply('small', 0);
  expect([sheet.result, app.user()?.messages, app.unfinished()]).toEqual([{ success: true }, 500, []]);
});

// Ann's newer name and "pro" plan survive although the reply says "standard", and only her hearts
// become 500. Ben has signed in meanwhile, so Ann's reply leaves his 100 hearts alone.
test.each([
  [
    'ann',
    { user_name: 'Anna', meal_status: 'pro' },
    { user_name: 'Anna', meal_status: 'pro', messages: 500 },
  ],
  ['ben', {}, { id: 'ben', meal_status: 'none', messages: 100 }],
])('what became of the record during a hand-in stays (%s)', async (id, change, expected) => {
  const app = start();
  await app.pay('small');
  await app.deliver(paid('small'));
  app.signIn(id, change);
  await app.reply('small', 0);
  expect(app.user()).toMatchObject(expected);
});

test('a hand-in without a reply ends after 30 seconds and is tried again', async () => {
  const app = start();
  const sheet = await app.pay('small');
  await app.deliver(paid('small'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect([sheet.result, app.toasts]).toEqual([{ success: false }, ['Payment received']]);
  // The retry starts a second request because the first one has ended; while one is under way, the
  // same purchase is not sent again.
  void app.retryPurchases();
  await settle();
  expect(app.handIns).toHaveLength(2);
});

test('a refusal that is told twice counts once', async () => {
  const app = start();
  // The rejected request comes first, answers the sheet and is remembered as the last refusal. The
  // callback then brings the same code with no sheet open, and is dropped.
  app.billing.buy = () => Promise.reject(Object.assign(new Error(), { code: 'service-disconnected' }));
  const sheet = await app.pay('small');
  await app.fail('service-disconnected');
  expect(sheet.result).toEqual({ success: false, cancelled: true });
  expect([app.toasts, app.reports()]).toEqual([['Purchase failed'], ['SDK支付失败']]);
});

test('a connection that ended unnoticed costs neither a purchase nor a retry', async () => {
  const app = start();
  await app.payInstance.initIapConnection();
  let isOpen = false;
  // Looks at `isOpen` when the store is called, not when the fake is made, so a request succeeds
  // only after a `connect`.
  const ifOpen =
    <Result>(result: Result) =>
    async () =>
      isOpen ? result : Promise.reject({ code: 'service-error' });
  app.billing.connect = async () => void (isOpen = true);
  app.billing.buy = ifOpen(undefined);
  app.billing.unfinished = ifOpen([paid('large')]);
  // An undefined result means that the sheet is open: `pay` has connected anew, although the
  // driver had connected before.
  expect((await app.pay('small')).result).toBeUndefined();
  isOpen = false;
  void app.retryPurchases();
  await settle();
  expect(app.handIns).toHaveLength(1);
});

// The product matches the open sheet, so the delivery answers it, but neither purchase may be
// handed in. The toast tells the buyer which of the two reasons holds.
test.each([
  ['of another account', { obfuscatedAccountIdAndroid: 'hash of ben' }, 'Purchase unavailable'],
  ['that is not paid yet', { purchaseState: 'pending' as const }, 'Payment still open'],
])('in place of a sheet the store gives an earlier purchase %s', async (_, fields, toast) => {
  const app = start();
  const sheet = await app.pay('small');
  await app.deliver(paid('small', fields));
  expect([sheet.result, app.toasts, app.handIns]).toEqual([{ success: false }, [toast], []]);
});

// With nobody signed in, the buyer is still told that the payment arrived. Once Ben is signed in,
// Ann's purchase is none of his business and no toast appears.
test.each([
  ['nobody', ['Payment received']],
  ['ben', []],
])('the session ends under the open sheet and %s signs in: it waits for its buyer', async (next, toasts) => {
  const app = start();
  const sheet = await app.pay('small');
  app.signOut();
  if (next === 'ben') app.signIn('ben');
  await app.deliver(paid('small'));
  expect([sheet.result, app.toasts, app.handIns]).toEqual([{ success: false }, toasts, []]);
  app.signIn('ann');
  void app.payInstance.initIapConnection();
  await settle();
  await app.reply('small', 0);
  expect([app.user()?.messages, app.unfinished()]).toEqual([500, []]);
});

test('a bill that outlasts the session opens no sheet for the next person', async () => {
  const app = start();
  const buy = jest.spyOn(app.billing, 'buy');
  const result = app.quickBuy();
  // Runs before the bill's reply is processed, so Ben is the current user when the driver compares
  // him with the Ann it started with.
  app.signIn('ben');
  await settle();
  expect(buy).not.toHaveBeenCalled();
  expect(await result).toEqual({ success: false, cancelled: true });
});

test.each(['the bill is written', 'the store connects'])(
  'a quick-buy whose popup is closed while %s ends there',
  async (moment) => {
    const app = start();
    const buy = jest.spyOn(app.billing, 'buy');
    // Closes and reopens in one go. A check of the present state alone would find the popup open,
    // so the closing itself has to be remembered.
    const closeAndOpen = async () => [false, true].forEach(app.showPopup);
    if (moment === 'the store connects') app.billing.connect = closeAndOpen;
    const result = app.quickBuy();
    if (moment === 'the bill is written') await closeAndOpen();
    await settle();
    expect(buy).not.toHaveBeenCalled();
    expect(await result).toEqual({ success: false, cancelled: true });
    // Proves that the abandoned quick-buy holds no sheet open: the next `pay` reaches the store,
    // and that is the only `buy`.
    await app.pay('large');
    expect(buy).toHaveBeenCalledTimes(1);
  },
);

test('no sheet opens over another, which keeps its answer', async () => {
  const app = start();
  const buy = jest.spyOn(app.billing, 'buy');
  // The second `pay` is turned away at once and leaves the first one's sheet in place for the
  // delivery below.
  const [first, second] = [await app.pay('small'), await app.pay('large')];
  await app.deliver(paid('small'));
  await app.reply('small', 0);
  expect([first.result, second.result]).toEqual([{ success: true }, { success: false, cancelled: true }]);
  expect(buy).toHaveBeenCalledTimes(1);
});

// The popup starts open. A purchase that turns out to be credited closes it, while a failed
// hand-in leaves it standing.
test.each([
  [0, false],
  // Credited by a call whose reply was lost.
  [10002, false],
  [500, true],
])('after a hand-in with the reply %i "out of hearts" is due: %p', async (code, isDue) => {
  const app = start([paid('small')]);
  app.showPopup(true);
  void app.retryPurchases();
  await settle();
  await app.reply('small', code);
  expect(app.showsPopup()).toBe(isDue);
});

test('replies that cross do not leave the older balance standing', async () => {
  const app = start([paid('small'), paid('large')]);
  void app.retryPurchases();
  await settle();
  // The hand-ins start as small, large and are answered the other way round. The 500 comes last
  // and still must not replace the 777.
  await app.reply('large', 0, { remains: 777 });
  await app.reply('small', 0, { remains: 500 });
  expect(app.user()?.messages).toBe(777);
});

test('one purchase delivered twice is one hand-in', async () => {
  const app = start();
  const sheet = await app.pay('small');
  await app.deliver(paid('small'));
  await app.deliver(paid('small'));
  await app.reply('small', 0);
  expect([sheet.result, app.handIns.length]).toEqual([{ success: true }, 1]);
});

test('a price is that of the product bought, else of the id, else the service’s', async () => {
  const app = start();
  // Gives both products whatever ids are asked for, so the driver has to pick by id itself; "x" is
  // never among them.
  app.billing.products = async () => ['a', 'b'].map((id) => ({ id, displayPrice: `€ ${id}` }));
  const items = [
    { id: 'a', googleProductId: 'b' },
    { id: 'a', googleProductId: 'x' },
    { id: 'x', googleProductId: 'x', btn_text: '$1' },
    { id: 'monthlypass', googleProductId: 'a' },
    { id: 'monthlypass', googleProductId: 'x', purchase_btn_text: '$2' },
  ] as StoreItem[];
  await app.payInstance.getLocales(items);
  // The monthly pass gets its price in `purchase_btn_text`, the other items in `btn_text_price`.
  const shown = items.map((item) => item.btn_text_price ?? item.purchase_btn_text);
  expect(shown).toEqual(['€ b', '€ a', '$1', '€ a', '$2']);
  const found = jest.fn();
  for (const id of ['b', 'x']) await app.payInstance.getProductInfo(id, found);
  expect(found.mock.calls).toEqual([[{ id: 'b', displayPrice: '€ b' }], [null]]);
});
