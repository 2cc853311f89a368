/**
 * From a paid purchase to hearts. Until the service has accepted it, a purchase stays unfinished at the store and
 * kept on the device, and can be handed in any number of times: the service credits a token once.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

import type { PaymentReply } from '@/core/api/hearts-records';
import { processPaymentApi } from '@/core/api/pay';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { PAY_GROUP_KEY } from '@/core/storage-keys';
import { storedJson } from '@/core/stored-json';
import { withTimeout } from '@/core/timing';
import { billing } from '@/platform/billing';
import type { StorePurchase } from '@/platform/billing-types';
import { logFailure } from '@/platform/log';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

import { sendPurchaseComplete, sendSDKPurchaseSuccess, withdrawPromise } from './purchase-notices';
import { currentUserId, patchUser, refreshPlan } from './user';

/**
 * "dropped": used up before, or void. "unpaid": ordered, to be paid later (in cash, say). "waiting": paid, to be handed
 * in again. "foreign": not the signed-in person's.
 */
export type Outcome = 'credited' | 'dropped' | 'unpaid' | 'waiting' | 'foreign';

/** How the store knows a buyer without learning who it is. */
export const accountIdOf = (userId: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, userId);

/** No step that fails may keep the next one from running. */
async function quietly(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    logFailure('Purchase', error);
  }
}

/** The purchase that was last handed in and not accepted. */
export function keptPurchase(): StorePurchase | undefined {
  const kept = storedJson<StorePurchase>(storage, PAY_GROUP_KEY);
  return kept?.purchaseToken ? kept : undefined;
}

const heartsShown = () => store.getState().user.user?.messages;

function applyPayment(userId: string, reply: PaymentReply | null) {
  const hasNoPlan = (store.getState().user.user?.meal_status ?? 'none') === 'none';
  patchUser(userId, {
    messages: Number(reply?.remains) || 0,
    ...(hasNoPlan && reply?.mealStatus && { meal_status: reply.mealStatus }),
  });
}

/** The return from the store's sheet starts a retry, which can be over before the store tells of the purchase. */
const credited = new Set<string>();

async function processPurchase(purchase: StorePurchase): Promise<Outcome> {
  const { transactionId, productId, purchaseToken, obfuscatedAccountIdAndroid: buyer } = purchase;
  const userId = currentUserId();
  if (userId && buyer && buyer !== (await accountIdOf(userId))) return 'foreign';
  if (purchase.purchaseState !== 'purchased') return 'unpaid';
  // The call would go out in the name of whoever is signed in now.
  if (!userId || userId !== currentUserId()) return 'waiting';

  await quietly(() => storage.set(PAY_GROUP_KEY, JSON.stringify(purchase)));
  sendSDKPurchaseSuccess(purchase, userId);
  const packageName = purchase.packageNameAndroid;
  const heartsBefore = heartsShown();
  const call = processPaymentApi({ userId, transactionId, productId, purchaseToken, packageName });
  const reply = await withTimeout(call, NO_REPLY);
  if (reply.code !== 0) sendPurchaseComplete(purchase, reply, userId);
  if (reply.code !== 0 && reply.code !== CODES.purchase_key_code) return 'waiting';

  // Used up may mean: credited by a call whose reply was lost. And of two replies that crossed, either may be older.
  const isBalanceSure = reply.code === 0 && heartsShown() === heartsBefore;
  if (reply.code === 0) {
    credited.add(purchaseToken);
    // At once: while the store consumes, a newer balance may arrive.
    await quietly(() => applyPayment(userId, reply.data));
  }
  withdrawPromise();
  await quietly(() => keptPurchase()?.purchaseToken === purchaseToken && storage.remove(PAY_GROUP_KEY));
  await quietly(() => withTimeout(billing.finish(purchase), undefined));
  if (!isBalanceSure) await quietly(() => refreshPlan(userId));
  return credited.has(purchaseToken) ? 'credited' : 'dropped';
}

const running = new Map<string, Promise<Outcome>>();

/** Purchases are handed in side by side; the same one again joins its running hand-in. Never fails. */
export function handIn(purchase: StorePurchase): Promise<Outcome> {
  const token = purchase.purchaseToken;
  const run =
    running.get(token) ??
    processPurchase(purchase)
      .catch((): Outcome => 'waiting')
      .finally(() => running.delete(token));
  running.set(token, run);
  return run;
}
