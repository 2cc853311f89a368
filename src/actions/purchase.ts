/** The purchase driver: prices, the store's sheet, and who is answered what. It connects when it is first needed. */
import { MONTHLY_PASS, type StoreItem } from '@/core/api/hearts-records';
import { createBillApi } from '@/core/api/pay';
import type { PayEntry } from '@/core/pay-tags';
import { withTimeout } from '@/core/timing';
import { onAppState } from '@/platform/app-state';
import { billing } from '@/platform/billing';
import type { StoreProduct, StorePurchase } from '@/platform/billing-types';
import type { ChatPopup } from '@/state/chat';
import { store } from '@/state/store';

import { watchPopup } from './popup-watch';
import { accountIdOf, handIn, keptPurchase, type Outcome } from './purchase-hand-in';
import {
  codeOf,
  sayHeartsWillFollow,
  sayPaymentOpen,
  sayWaitsForAnother,
  sayWhyNotBought,
  sendPurchaseRetry,
  sendSDKPurchaseFailed,
} from './purchase-notices';
import { currentUserId, refreshPlan } from './user';

export interface PayResult {
  /** The service has credited it and the new balance is in the user record. */
  success: boolean;
  /** Nothing was bought. */
  cancelled?: boolean;
}

const NOT_BOUGHT: PayResult = { success: false, cancelled: true };
const TOO_SLOW = Symbol('too slow');

let isListening = false;
let listing: Promise<StorePurchase[]> | undefined;
/** The `pay` whose sheet is open. Only its own purchase or its own error answers it. */
let sheet: { productId: string; userId: string; answer: (result: PayResult) => void } | undefined;
/** The store can tell of one refusal twice, as a rejected request and through its error callback. */
let lastRefusal: string | undefined;

async function orTimeout<Result>(work: Promise<Result>): Promise<Result> {
  const result = await withTimeout(work, TOO_SLOW);
  if (result !== TOO_SLOW) return result as Result;
  throw Object.assign(new Error('The store does not answer'), { code: 'service-timeout' });
}

/**
 * Before every request: Android ends the connection without a word, and tells of most requests that fail for that
 * reason as it tells of any other failure.
 */
async function connect() {
  const isFirst = !isListening;
  if (isFirst) {
    billing.listen((purchase) => void onPurchaseSuccess(purchase), onPurchaseError);
    onAppState((isActive) => isActive && void retryPurchases());
    isListening = true;
  }
  await orTimeout(billing.connect());
  if (isFirst) void retryPurchases();
}

/** A question to the store. Without an answer the list is empty. */
const askStore = <Row>(question: () => Promise<Row[]>): Promise<Row[]> =>
  connect()
    .then(() => orTimeout(question()))
    .catch(() => []);

/** Those who ask at the same time share one answer, and the operators get one report. */
const unfinishedPurchases = () =>
  (listing ??= askStore(() => billing.unfinished()).then((purchases) => {
    listing = undefined;
    if (purchases.length) sendPurchaseRetry(purchases);
    return purchases;
  }));

/** Hands in whatever was paid and is not credited yet; tells what became of each. It answers no `pay`. */
export async function retryPurchases() {
  const unfinished = await unfinishedPurchases();
  const kept = keptPurchase();
  return Promise.all(
    [...unfinished, ...(kept ? [kept] : [])].map(async (purchase) => ({
      productId: purchase.productId,
      outcome: await handIn(purchase),
    })),
  );
}

/** Says why a buyer has no hearts yet, unless somebody else has signed in since. */
function explain(outcome: Outcome | undefined, buyerId: string) {
  if ((currentUserId() || buyerId) !== buyerId) return;
  if (outcome === 'waiting') sayHeartsWillFollow();
  if (outcome === 'unpaid') sayPaymentOpen();
  if (outcome === 'foreign') sayWaitsForAnother();
}

async function onPurchaseSuccess(purchase: StorePurchase) {
  const own = sheet?.productId === purchase.productId ? sheet : undefined;
  if (own) sheet = undefined;
  const outcome = await handIn(purchase);
  if (!own) return;
  own.answer({ success: outcome === 'credited' });
  explain(outcome, own.userId);
}

function onPurchaseError(error: unknown) {
  const code = codeOf(error);
  const own = sheet;
  if (!own && code === lastRefusal) return;
  sheet = undefined;
  lastRefusal = code;
  own?.answer(NOT_BOUGHT);
  if (code !== 'user-cancelled') sendSDKPurchaseFailed(error, currentUserId());
  sayWhyNotBought(code);

  void retryPurchases().then((tried) => {
    // The store sells a product again only when the earlier purchase is through.
    if (own && code === 'already-owned')
      explain(tried.find(({ productId }) => productId === own.productId)?.outcome, own.userId);
  });
}

/** One at a time. Always answers, and has told the buyer whatever went wrong. */
function pay(productId: string, isWanted = () => true): Promise<PayResult> {
  const userId = currentUserId();
  if (!userId || sheet || !isWanted()) return Promise.resolve(NOT_BOUGHT);
  return new Promise((answer) => {
    const own = { productId, userId, answer };
    sheet = own;
    connect()
      .then(() => accountIdOf(userId))
      .then((accountId) => {
        if (sheet !== own) return;
        if (isWanted()) return billing.buy(productId, accountId);
        sheet = undefined;
        answer(NOT_BOUGHT);
      })
      .catch((error: unknown) => sheet === own && onPurchaseError(error));
  });
}

type Priced = Pick<StoreItem, 'id' | 'googleProductId'>;

/** Gives a look-up of the store's prices for these offers: that of the product that is bought, else that of `id`. */
export async function storePrices(offers: Priced[]) {
  const ids = [...new Set(offers.flatMap((offer) => [offer.googleProductId, offer.id]).filter(Boolean))];
  const products = ids.length ? await askStore(() => billing.products(ids)) : [];
  const priceOf = (wanted: string) => products.find(({ id }) => id === wanted)?.displayPrice;
  return (offer: Priced) => priceOf(offer.googleProductId) ?? priceOf(offer.id);
}

export const payInstance = {
  pay,

  /** For the start and each sign-in. Buying does not depend on it. */
  initIapConnection: retryPurchases,

  async getProductInfo(productId: string, callback: (product: StoreProduct | null) => void) {
    const products = await askStore(() => billing.products([productId]));
    callback(products.find(({ id }) => id === productId) ?? null);
  },

  /** Writes the store's prices into the items; where it has none, the service's texts stand. */
  async getLocales(items: StoreItem[]) {
    const priceOf = await storePrices(items);
    for (const item of items) {
      if (item.id === MONTHLY_PASS) item.purchase_btn_text = priceOf(item) ?? item.purchase_btn_text;
      else item.btn_text_price = priceOf(item) ?? item.btn_text;
    }
  },
};

/**
 * Buys from an offer outside the store tab. All but `pay_group` "B" get a bill before and their plan read anew after;
 * neither has a say in the result. Whoever closes the offer's `popup` before the store's sheet opens buys nothing.
 */
export async function buyProduct(
  productId: string,
  source: PayEntry,
  { popup, refreshIfCancelled }: { popup: ChatPopup; refreshIfCancelled?: boolean },
) {
  const { user } = store.getState().user;
  const billed = user && user.pay_group !== 'B' ? user.id : undefined;
  const isOpen = watchPopup(popup);
  if (billed) await withTimeout(createBillApi({ userId: billed, source, productId }), undefined);
  const result = await pay(productId, () => isOpen() && currentUserId() === user?.id);
  if (billed && (refreshIfCancelled || !result.cancelled)) await refreshPlan(billed);
  return result;
}
