/*
 * Fits expo-iap to the app's Billing interface. Purchases pass through `read` on both ways in, the
 * listener and the list of unfinished ones, so the app sees one shape. Failures are not caught
 * here: they reject the call or reach the error listener.
 */
import {
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  initConnection,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
  type Purchase,
  type PurchaseAndroid,
} from 'expo-iap';

import type { Billing, StorePurchase } from './billing-types';

/**
 * Copies field by field rather than spreading, which is what keeps the signed copy out. Missing
 * texts become empty ones.
 */
function read(given: Purchase): StorePurchase {
  const purchase = given as PurchaseAndroid;
  return {
    productId: purchase.productId,
    transactionId: purchase.transactionId ?? '',
    purchaseToken: purchase.purchaseToken ?? '',
    packageNameAndroid: purchase.packageNameAndroid ?? '',
    purchaseState: purchase.purchaseState,
    transactionDate: purchase.transactionDate,
    obfuscatedAccountIdAndroid: purchase.obfuscatedAccountIdAndroid ?? '',
  };
}

export const billing: Billing = {
  listen(onPurchase, onError) {
    // The subscriptions are not kept, so a second `listen` would add to the first and deliver a
    // purchase twice.
    purchaseUpdatedListener((purchase) => onPurchase(read(purchase)));
    purchaseErrorListener(onError);
  },
  async connect() {
    await initConnection();
  },
  async products(skus) {
    const products = (await fetchProducts({ skus, type: 'all' })) ?? [];
    // An id that the store does not sell is listed too, with an empty price.
    return products.flatMap(({ id, displayPrice }) => (displayPrice ? { id, displayPrice } : []));
  },
  // Resolves without the purchase, which arrives through `listen`.
  async buy(productId, obfuscatedAccountId) {
    await requestPurchase({
      type: 'in-app',
      request: { google: { skus: [productId], obfuscatedAccountId } },
    });
  },
  unfinished: async () => (await getAvailablePurchases()).map(read),
  // On Android the library reads the token and nothing else.
  finish: (purchase) => finishTransaction({ purchase: purchase as Purchase, isConsumable: true }),
};
