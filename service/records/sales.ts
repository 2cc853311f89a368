import type { UserCall } from '../http/answer';
import { dayNumber } from '../rules/days';
import { table } from '../state';
import { PACKS, PASS, SPECIAL_PACK, type Product } from './goods';

/** Purchases that were credited, by their token. */
export const sales = table<{ userId: string; productId: string }>('sales');

/** The ids of all products that the caller has bought, once for each purchase. */
export const boughtBy = ({ state, user }: UserCall) =>
  [...sales(state).values()].filter(({ userId }) => userId === user.id).map(({ productId }) => productId);

/** During the event, the first purchase of each regular pack brings its hearts twice. */
export const hasBonus = (call: UserCall, product: Product) =>
  PACKS.includes(product) && product !== SPECIAL_PACK && !boughtBy(call).includes(product.id);

/** By user: the first day on which the pass runs no more. */
const passes = table<{ endsOn: number }>('passes');

/** Today included. */
export const passDaysLeft = (call: UserCall) =>
  Math.max(0, (passes(call.state).get(call.user.id)?.endsOn ?? 0) - dayNumber(call));

/** A pass bought while another one runs begins where that one ends. */
export const extendPass = (call: UserCall) =>
  passes(call.state).set(call.user.id, { endsOn: dayNumber(call) + passDaysLeft(call) + PASS.days });
