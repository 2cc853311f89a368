/**
 * For development and tests: a store without money. Its purchases live in the local service, so they outlast a
 * reload as real ones outlast the app.
 */
import type { Billing, StoreProduct, StorePurchase } from './billing-types';
import { settings } from './settings';
import { showStandIn } from './stand-in-dialog';
import { storage } from './storage';

/**
 * Names this browser to the service. Losing the stored id means a new device, with none of the
 * earlier purchases.
 */
const DEVICE_KEY = 'fake_store_device';
const LOOK_AGAIN_MS = 1000;

/**
 * The order matters: `buy` goes by the index of the choice, 1 for paying later and 2 for failing.
 */
const CHOICES = [
  { title: 'Buy', detail: 'Paid at once' },
  { title: 'Pay later', detail: 'The payment arrives in a minute' },
  { title: 'Fail', detail: 'The network breaks down' },
];

const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

function device() {
  const id = storage.get(DEVICE_KEY) ?? crypto.randomUUID();
  storage.set(DEVICE_KEY, id);
  return id;
}

/**
 * Turns failures into the codes that the app knows: no reply gives "network-error", 409
 * "already-owned", another refusal such as 500 "billing-unavailable".
 */
async function ask<Reply>(operation: string, body: object = {}): Promise<Reply> {
  const reply = await fetch(`${settings.apiHost}/fake-store/${operation}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ...body, device: device() }),
  }).catch(() => Promise.reject(failure('network-error', 'The store cannot be reached')));
  if (reply.status === 409) throw failure('already-owned', 'The product is not consumed yet');
  if (!reply.ok) throw failure('billing-unavailable', `The store answers ${reply.status}`);
  return (await reply.json()) as Reply;
}

let deliver: (purchase: StorePurchase) => void = () => {};
/**
 * Tokens are never taken out, so a purchase gets one loop at most, although both `buy` and
 * `unfinished` ask for one.
 */
const watched = new Set<string>();

/** A real store tells the app when a pending payment has arrived. */
async function watch({ purchaseToken, purchaseState }: StorePurchase) {
  if (purchaseState !== 'pending' || watched.has(purchaseToken)) return;
  watched.add(purchaseToken);
  for (;;) {
    await new Promise((later) => setTimeout(later, LOOK_AGAIN_MS));
    // A failed request counts as no news, and the loop tries again a second later.
    const all = await ask<StorePurchase[]>('unfinished').catch(() => undefined);
    if (!all) continue;
    const now = all.find((purchase) => purchase.purchaseToken === purchaseToken);
    // Ends once the purchase is no longer pending. If it is gone from the list, `now` is undefined
    // and nothing is delivered.
    if (now?.purchaseState !== 'pending') return now && deliver(now);
  }
}

export const billing: Billing = {
  // Takes no error listener: here a failure reaches the app by rejecting the call.
  listen(onPurchase) {
    deliver = onPurchase;
  },
  connect: () => ask('connect'),
  products: (ids) => ask<StoreProduct[]>('products', { ids }),
  async buy(productId, accountId) {
    const product = await ask<StoreProduct & { title: string }>('offer', { productId });
    const chosen = await showStandIn({
      title: 'Test store',
      message: `${product.title} for ${product.displayPrice}\nNo money is charged.`,
      choices: CHOICES,
      button: 'Cancel',
    });
    // Compared with undefined because 0, the choice to buy, is falsy too.
    if (chosen === undefined) throw failure('user-cancelled', 'The sheet was closed');
    if (chosen === 2) throw failure('network-error', 'The network broke down');
    const purchase = await ask<StorePurchase>('buy', { productId, accountId, later: chosen === 1 });
    // Delivered before the watching starts, so a purchase to be paid later arrives twice: first as
    // "pending", then with its new state.
    deliver(purchase);
    void watch(purchase);
  },
  async unfinished() {
    const purchases = await ask<StorePurchase[]>('unfinished');
    // Picks up pending purchases again after a reload, which ends the earlier loops and empties
    // `watched`.
    purchases.forEach(watch);
    return purchases;
  },
  finish: ({ purchaseToken }) => ask('consume', { purchaseToken }),
};
