import type { DoorCall } from '../area';
import { createHash, randomUUID } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import type { StorePurchase } from '../../src/platform/billing-types';
import type { Service } from '../context';
import { text, texts } from '../http/input';
import { refuse, Refusal } from '../http/refusal';
import { productNamed, type Product } from '../records/goods';
import { table } from '../state';
import { userNamed } from '../testing/test-door';

export const PACKAGE_NAME = 'app.kivotalk';
const PAYS_LATER_MS = 60_000;

interface Order extends Omit<StorePurchase, 'purchaseState'> {
  device: string;
  /** Until then it is pending. */
  paidAt: number;
  consumed?: boolean;
  refunded?: boolean;
}

/** What the store has sold, by token. */
export const orders = table<Order>('orders');

export const accountIdOf = (userId: string) => createHash('sha256').update(userId).digest('hex');

/** It sells in euros and the service writes dollars, so one sees whose price a screen shows. */
const onSale = ({ id, title, price }: Product) => ({ id, title, displayPrice: `€${price}` });

type Body = Record<string, unknown>;

/**
 * The app store and the advertisement vendor of the browser build. Nobody signs in here: as on a phone, purchases
 * belong to the device. HTTP status 409 is "already owned".
 */
export function serveFakeStore(app: FastifyInstance, { state, clock, callOf }: Service) {
  const delivered = ({ device: _, paidAt, ...order }: Order): StorePurchase => ({
    ...order,
    purchaseState: paidAt > clock.now() ? 'pending' : 'purchased',
  });
  const unfinished = ({ device }: Body) =>
    [...orders(state).values()].filter(
      (order) => order.device === device && !order.consumed && !order.refunded,
    );
  const forSale = (body: Body) => {
    const product = productNamed(body.productId) ?? refuse(404, 'There is no such product.');
    if (unfinished(body).some(({ productId }) => productId === product.id)) refuse(409, 'Already owned.');
    return product;
  };

  const operations: Record<string, (body: Body) => unknown> = {
    connect: () => ({}),
    products: ({ ids }) =>
      texts(ids)
        .flatMap((id) => productNamed(id) ?? [])
        .map(onSale),
    offer: (body) => onSale(forSale(body)),
    unfinished: (body) => unfinished(body).map(delivered),
    buy(body) {
      const now = clock.now();
      const order: Order = {
        productId: forSale(body).id,
        transactionId: `ORDER-${orders(state).size + 1}`,
        purchaseToken: `fake-token-${randomUUID()}`,
        packageNameAndroid: PACKAGE_NAME,
        transactionDate: now,
        obfuscatedAccountIdAndroid: text(body.accountId, 64),
        device: text(body.device, 64),
        paidAt: body.later ? now + PAYS_LATER_MS : now,
      };
      orders(state).set(order.purchaseToken, order);
      state.changed();
      return delivered(order);
    },
    consume(body) {
      const order = unfinished(body).find(({ purchaseToken }) => purchaseToken === body.purchaseToken);
      if (order) order.consumed = true;
      state.changed();
      return {};
    },
  };

  for (const [name, run] of Object.entries(operations))
    app.post<{ Body: Body | null }>(`/fake-store/${name}`, async (request, reply) => {
      try {
        return run(request.body ?? {});
      } catch (problem) {
        if (problem instanceof Refusal) return reply.code(problem.code).send({ msg: problem.message });
        throw problem;
      }
    });

  app.post('/fake-ads/:kind', async (request) => ({
    message: 'On a phone, a short video plays here.',
    picture: callOf(request).picture('sample/banner-market.jpg'),
  }));
}

/**
 * Moves the unfinished purchases with that `token`, or of that `userId`, on `to` "purchased" or "refunded". Answers
 * with them, also when nothing is moved.
 */
export const movePurchases: DoorCall = (body, service) => {
  const accountId = body.token ? undefined : accountIdOf(userNamed(body, service).id);
  const found = [...orders(service.state).values()].filter(
    (order) =>
      !order.consumed &&
      !order.refunded &&
      (order.purchaseToken === body.token || order.obfuscatedAccountIdAndroid === accountId),
  );
  for (const order of found) {
    if (body.to === 'purchased') order.paidAt = service.clock.now();
    if (body.to === 'refunded') order.refunded = true;
  }
  return found;
};
