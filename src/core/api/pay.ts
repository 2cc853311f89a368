import { post } from '../endpoint';
import type { ByUser, NoFields } from './fields';
import type { NoHeartsOffer, PaymentReply, SubscriptionGoods } from './hearts-records';

/** The small pack that is offered when the hearts run out. */
export const getNoHeartsApi = post<NoFields, NoHeartsOffer>('/api/app/pay/getNoHeartsApi');
export const getSubscriptionGoodsApi = post<(ByUser & { group?: string }) | undefined, SubscriptionGoods>(
  '/api/app/pay/getSubscriptionApi',
);
/** `source` is the `PAY_ENTRY` that says where the purchase began. */
export const createBillApi = post<ByUser & { source: string; productId: string }>(
  '/api/app/pay/createBillApi',
);
/** Has the service check a store purchase and credit it. */
export const processPaymentApi = post<
  | (ByUser & { transactionId: string; productId: string; purchaseToken: string; packageName: string })
  | undefined,
  PaymentReply
>('/api/go/pay/process_payment');
