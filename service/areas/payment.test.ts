/** @jest-environment ./service/testing/test-environment.js */
import { accountIdOf } from '../servers/fake-store';
import { door, newPerson, post, restart, serveEachTest, service } from '../testing/running-service';

/**
 * Declares the type alone: the value has to be a global by the time a test runs.
 */
declare const nodeFetch: typeof fetch;

const PAYMENT = '/api/go/pay/process_payment';
const USER = '/api/app/user';

serveEachTest({ fakeStore: true });

/**
 * Wraps a new user for these tests. `buy` books an order in the fake store under the account id
 * derived from the user, which `payment` later compares with the caller's, and returns the three
 * fields that a hand-in carries.
 */
async function person(email: string) {
  const { id, send, hearts } = await newPerson(email);
  return {
    call: send,
    hearts,
    // With `later` the order exists but is not paid yet, so handing it in is answered with 10030.
    // Buying alone credits nothing.
    async buy(productId: string, later = false) {
      const order = await post('/fake-store/buy', {
        productId,
        later,
        device: id,
        accountId: accountIdOf(id),
      });
      return { productId, purchaseToken: order.purchaseToken, packageName: order.packageNameAndroid };
    },
  };
}

test('one token handed in twice at once is credited once', async () => {
  const ann = await person('ann@example.com');
  const purchase = await ann.buy('standardplan');
  // Both calls start before either is awaited. One finds the token unused; the other finds it in
  // the sales and gets 10002. Which reply comes first is not fixed, hence the sorting and the
  // `find`.
  const replies = await Promise.all([ann.call(PAYMENT, purchase), ann.call(PAYMENT, purchase)]);
  expect(replies.map(({ code }) => code).sort()).toEqual([0, 10002]);
  expect(replies.find(({ code }) => code === 0).data).toEqual({ remains: 1000, mealStatus: 'standard' });
  expect(await ann.hearts()).toBe(1000);
});

test('a wrong hand-in credits nothing and leaves the purchase its worth', async () => {
  const [ann, ben] = [await person('ann@example.com'), await person('ben@example.com')];
  const purchase = await ann.buy('400messages');
  // In order: another buyer, a wrong product, a wrong package, an unknown token, and an order that
  // is not paid yet. The buyer is tested before the product, so Ben gets 10008 and not 10030.
  const replies = [
    await ben.call(PAYMENT, purchase),
    await ann.call(PAYMENT, { ...purchase, productId: '10000messages' }),
    await ann.call(PAYMENT, { ...purchase, packageName: 'another.app' }),
    await ann.call(PAYMENT, { ...purchase, purchaseToken: 'made up' }),
    await ann.call(PAYMENT, await ann.buy('1000messages', true)),
  ];
  expect(replies.map(({ code }) => code)).toEqual([10008, 10030, 10030, 10030, 10030]);
  // None of the refusals above may have booked the token as sold, so the honest hand-in still
  // brings its 400 hearts.
  await ann.call(PAYMENT, purchase);
  expect([await ann.hearts(), await ben.hearts()]).toEqual([400, 0]);
});

test('a refunded purchase is void', async () => {
  const ann = await person('ann@example.com');
  const purchase = await ann.buy('400messages');
  await door('purchase', { token: purchase.purchaseToken, to: 'refunded' });
  expect([(await ann.call(PAYMENT, purchase)).code, await ann.hearts()]).toEqual([10002, 0]);
});

test('without its setting there is no fake store', async () => {
  await restart();
  const reply = await nodeFetch(`${service.url}/fake-store/connect`, { method: 'POST' });
  expect(reply.status).toBe(404);
});

test.each([
  ['claimMonthlyPassApi', {}],
  ['checkUserTaskApiV3', { taskType: 'create_role' }],
  ['comfirmRebateApi', { level: 'L1' }],
  ['ad-webhook', { key: 'a wrong key' }],
])('%s gives nothing that was not earned', async (name, body) => {
  const ann = await person('ann@example.com');
  expect((await ann.call(`${USER}/${name}`, body)).code).toBeGreaterThan(0);
  expect(await ann.hearts()).toBe(0);
});

test('advertisements have a daily limit', async () => {
  const ann = await person('ann@example.com');
  // The replies are ignored: the balance alone shows that claims beyond the limit add nothing.
  for (let n = 0; n < 7; n++) await ann.call(`${USER}/ad-webhook`, { key: 'local-ad-claim-1' });
  expect(await ann.hearts()).toBe(100);
});

test('the check-in counts days itself and begins anew after a missed one', async () => {
  const ann = await person('ann@example.com');
  // Moves the clock by whole days, then asks for the person anew under the same address. It is the
  // same account, so `ann.hearts()` below sees what these check-ins earn.
  const checkInAfter = async (days: number) => {
    await door('clock', { advance: days * 24 * 3600_000 });
    const again = await person('ann@example.com');
    return (await again.call(`${USER}/checkContinuousLoginApi`, { taskType: 'daily_login_100' })).data;
  };
  await checkInAfter(0);
  expect(await checkInAfter(0)).toBeNull();
  // The last 'done' sits at the index of the current day of the streak: 1 is the second day in a
  // row. A step of two days skips one, so the next streak stands at index 0 again.
  expect((await checkInAfter(1)).loginStatus.lastIndexOf('done')).toBe(1);
  expect((await checkInAfter(2)).loginStatus.lastIndexOf('done')).toBe(0);
  expect(await ann.hearts()).toBe(150);
});
