/** What buyers and operators are told about purchases. */
import type { ApiResponse } from '@/core/endpoint';
import { sendReport } from '@/core/reports';
import { hideToastAbout, showToast } from '@/core/toast';
import { localize } from '@/i18n/translator';
import type { StorePurchase } from '@/platform/billing-types';

/**
 * Takes whatever was thrown: null, or a value without a code, gives 'unknown', and a number
 * becomes text.
 */
export const codeOf = (error: unknown) => String((error as { code?: unknown } | null)?.code ?? 'unknown');

/** Only these fields: the store's record holds the token, in more places than one. */
const told = (purchase: StorePurchase) => {
  // Picked by name, so a field added to the store's record stays out of the reports until it is
  // listed here.
  const { productId, transactionId, packageNameAndroid, purchaseState, transactionDate } = purchase;
  return { productId, transactionId, packageNameAndroid, purchaseState, transactionDate };
};

/**
 * Goes out before the service is asked to credit, and again with each new hand-in of the same
 * purchase.
 */
export const sendSDKPurchaseSuccess = (purchase: StorePurchase, appUserId: string) =>
  sendReport('purchase', 'SDK支付成功', JSON.stringify({ ...told(purchase), appUserId }));

export function sendPurchaseComplete(purchase: StorePurchase, data: ApiResponse, appUserId: string) {
  // The token is replaced in the finished text, which catches it at any depth of the reply.
  const text = JSON.stringify({ ...told(purchase), data, appUserId });
  // A refusal may quote what it refuses.
  sendReport('purchaseComplete', '服务器处理完成', text.replaceAll(purchase.purchaseToken, '[token]'));
}

export function sendSDKPurchaseFailed(error: unknown, appUserId: string) {
  // Picked one by one because JSON.stringify skips an Error's message, which is not enumerable.
  // Null gives an empty record, and absent fields drop out of the text.
  const { name, code, message } = (error ?? {}) as Record<string, unknown>;
  const text = JSON.stringify({ name, code, message, appUserId, __msg: '内部错误回调' });
  sendReport('purchaseFailed', 'SDK支付失败', text);
}

/**
 * Spreading the list makes its positions the keys: two purchases give "0", "1" and "__msg".
 */
export const sendPurchaseRetry = (purchases: StorePurchase[]) =>
  sendReport('purchaseRetry', '支付重试', JSON.stringify({ ...purchases.map(told), __msg: '支付重试' }));

/** Stays until it is closed: it is about money. */
const say = (text1: string, text2: string, about?: string) =>
  showToast({ type: 'payToast', text1, text2, autoHide: false, about });

/**
 * Shared by both promising notices and withdrawPromise; with another text here than there, the
 * notice would stay after the hearts came.
 */
const PROMISE = 'promised hearts';
const promise = (why: 'heartsWillFollow' | 'paymentOpen') =>
  say(localize(`pay.${why}.title`), localize(`pay.${why}.content`), PROMISE);

export const sayHeartsWillFollow = () => promise('heartsWillFollow');
export const sayPaymentOpen = () => promise('paymentOpen');

/** The hearts are there, so the notice that they will come can go. */
export const withdrawPromise = () => hideToastAbout(PROMISE);

/**
 * Carries no tag, so withdrawPromise leaves it standing when some other purchase is credited.
 */
export const sayWaitsForAnother = () =>
  say(localize('pay.billingUnavailable.title'), localize('pay.waitsForAnotherAccount'));

const UNAVAILABLE = ['billing-unavailable', 'init-connection'];
const FAILED = [
  ...['service-disconnected', 'not-prepared', 'connection-closed'],
  ...['query-product', 'sku-not-found', 'item-unavailable', 'iap-not-available', 'purchase-error'],
  ...['service-error', 'service-timeout', 'network-error', 'remote-error'],
];

/**
 * A code in neither list, such as 'unknown' from codeOf, shows nothing. The lists share no code,
 * so at most one notice appears.
 */
export function sayWhyNotBought(code: string) {
  if (UNAVAILABLE.includes(code))
    say(localize('pay.billingUnavailable.title'), localize('pay.billingUnavailable.content'));
  if (FAILED.includes(code))
    say(localize('pay.iapNotAvailable.title'), localize('pay.iapNotAvailable.content'));
}
