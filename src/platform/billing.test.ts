/*
 * Runs the billing adapter through the real expo-iap code, with its native module replaced by
 * mockAndroid. Calls go down to the fake functions, while purchases come back either through a
 * listener kept in mockListeners or from getAvailableItems. Both ways hand over the same
 * mockPurchase, so their results can be compared.
 */
import { billing } from './billing';

const mockListeners: Record<string, (payload: object) => void> = {};
const mockPurchase = {
  id: 'order',
  productId: 'small',
  purchaseToken: 'token',
  purchaseState: 'purchased',
  transactionId: null,
  transactionDate: 1,
  packageNameAndroid: 'app',
  obfuscatedAccountIdAndroid: 'ann',
  dataAndroid: 'signed token',
  signatureAndroid: 'signature',
  store: 'google',
  quantity: 1,
  isAutoRenewing: false,
};
/** Only the library's Android half is replaced: its checks of what it is given do run. */
const mockAndroid = {
  // Keeps the latest listener under its event name, so a test can fire the event by hand.
  addListener: (name: string, listener: (payload: object) => void) => void (mockListeners[name] = listener),
  fetchProducts: async (_type: string, ids: string[]) =>
    ids.map((id) => ({ id, platform: 'android', displayPrice: id === 'small' ? '€1.99' : '' })),
  getAvailableItems: async () => [mockPurchase],
  requestPurchase: jest.fn(),
  consumePurchaseAndroid: jest.fn(),
};
jest.mock('../../node_modules/expo-iap/build/ExpoIapModule', () => ({
  __esModule: true,
  // A getter puts off reading mockAndroid until the library uses it: the mock is set up before
  // that constant has its value.
  get default() {
    return mockAndroid;
  },
  getNativeModule: () => mockAndroid,
}));

test('a product that the store does not sell has no price, not an empty one', async () => {
  expect(await billing.products(['small', 'gone'])).toEqual([{ id: 'small', displayPrice: '€1.99' }]);
});

test('a purchase is made for its account, arrives without its signed copy and is consumed', async () => {
  const onPurchase = jest.fn();
  billing.listen(onPurchase, () => {});
  await billing.buy('small', 'ann');
  // The adapter nests these under `google`; the library passes them to the native side flat.
  expect(mockAndroid.requestPurchase).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'in-app', skus: ['small'], obfuscatedAccountId: 'ann' }),
  );
  mockListeners['purchase-updated']!(mockPurchase);
  const [purchase] = await billing.unfinished();
  expect(onPurchase).toHaveBeenCalledWith(purchase);
  expect(purchase).toMatchObject({ transactionId: '', obfuscatedAccountIdAndroid: 'ann' });
  // One word covers both secrets of mockPurchase, "signed token" and "signature".
  expect(JSON.stringify(purchase)).not.toContain('sign');
  await billing.finish(purchase!);
  // The purchase handed in has already lost its signed copy, so this also shows that the token is
  // enough to consume it.
  expect(mockAndroid.consumePurchaseAndroid).toHaveBeenCalledWith('token');
});

test('a refusal keeps the code by which the app tells one from another', async () => {
  // The code sits in JSON inside the message; it has to come out as a `code` property of the
  // error.
  const wrapped = 'Call rejected. OPENIAP_ERROR_JSON:{"code":"user-cancelled","message":"Closed"}';
  mockAndroid.requestPurchase.mockRejectedValue(new Error(wrapped));
  await expect(billing.buy('small', 'ann')).rejects.toMatchObject({ code: 'user-cancelled' });
});
