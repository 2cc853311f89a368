import { processPaymentApi } from '../../src/core/api/pay';
import { CODES } from '../../src/core/codes';
import { answer, type Answer, type UserCall } from '../http/answer';
import { text } from '../http/input';
import { refuse } from '../http/refusal';
import { PASS, productNamed, type Product } from '../records/goods';
import { extendPass, hasBonus, sales } from '../records/sales';
import { balance, credit } from '../rules/ledger';
import { accountIdOf, orders, PACKAGE_NAME } from '../servers/fake-store';

/** Any code but 10002 makes the app keep the purchase and come again. After 10002 the money is gone. */
const TRY_LATER = 10030;

function deliver(product: Product, token: string, call: UserCall) {
  const { state, user, now } = call;
  const row = { amount: product.hearts, at: now };
  credit(state, user.id, { ...row, key: `purchase:${token}`, reason: `Purchase: ${product.title}` });
  if (user.newyear_group === 'B' && hasBonus(call, product))
    credit(state, user.id, { ...row, key: `bonus:${token}`, reason: 'First purchase bonus' });
  if (product.id === PASS.id) extendPass(call);
  if (product.plan && user.meal_status === 'none') user.meal_status = product.plan;
  sales(state).set(token, { userId: user.id, productId: product.id });
}

/**
 * Credits a purchase. Product, state and buyer are taken from the store's record of the token, never from the caller.
 * Nothing waits between the test and the booking: the same token can arrive twice at once.
 */
export const payment = (knowsFakeStore: boolean): Answer =>
  answer(processPaymentApi, (body, call) => {
    const { state, user, now } = call;
    const token = text(body.purchaseToken);
    const order = knowsFakeStore ? orders(state).get(token) : undefined;
    const product = productNamed(order?.productId);
    if (!order || !product) refuse(TRY_LATER, 'The store does not know this purchase.');
    const buyer = order.obfuscatedAccountIdAndroid;
    if (buyer && buyer !== accountIdOf(user.id)) refuse(CODES.userid_mismatch, 'Somebody else bought this.');
    if (sales(state).has(token) || order.consumed || order.refunded)
      refuse(CODES.purchase_key_code, 'This purchase is used up or void.');
    if (body.productId !== product.id || body.packageName !== PACKAGE_NAME)
      refuse(TRY_LATER, 'The store knows this purchase differently.');
    if (order.paidAt > now) refuse(TRY_LATER, 'The payment has not arrived yet.');
    deliver(product, token, call);
    return { remains: balance(state, user.id), mealStatus: user.meal_status };
  });
