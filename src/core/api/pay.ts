import { post } from '../endpoint';
import type { ByUser, NoFields } from './fields';

/** The small pack that is offered when the hearts run out. */
export const getNoHeartsApi = post<NoFields>('/api/app/pay/getNoHeartsApi');
export const getSubscriptionGoodsApi = post<(ByUser & { group: string }) | undefined>(
  '/api/app/pay/getSubscriptionApi',
);
/** `source` is the `PAY_ENTRY` that says where the purchase began. */
export const createBillApi = post<ByUser & { source: string; productId: string }>(
  '/api/app/pay/createBillApi',
);
/** Has the service check a store purchase and credit it. */
export const processPaymentApi = post<
  | (ByUser & { transactionId: string; productId: string; purchaseToken: string; packageName: string })
  | undefined
>('/api/go/pay/process_payment');
