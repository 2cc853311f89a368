/*
 * The price list: packs of hearts, a pass and a plan, gathered into one list that is searched by
 * id. The bonus rule in the sales records compares products by object identity, so a lookup has to
 * hand out these very objects and not copies.
 */
import { MONTHLY_PASS } from '../../src/core/api/hearts-records';
import type { User } from './users';

export interface Product {
  id: string;
  title: string;
  /** Credited with the payment. */
  hearts: number;
  price: string;
  plan?: User['meal_status'];
}

/**
 * The id follows from the hearts, so 1000 becomes "1000messages". Two packs of the same size need
 * an explicit id, as the two with 400 hearts do.
 */
const pack = (hearts: number, price: string, id = `${hearts}messages`): Product => ({
  id,
  title: `${hearts} hearts`,
  hearts,
  price,
});

/** Offered until it was bought once. */
export const SPECIAL_PACK = pack(400, '0.99', '400messagesspecial');
export const SMALL_PACK = pack(400, '1.99');
export const PACKS = [
  SPECIAL_PACK,
  SMALL_PACK,
  pack(1000, '4.49'),
  pack(2000, '8.49'),
  pack(4000, '15.99'),
  pack(6000, '22.99'),
  pack(10000, '35.99'),
];

export const PASS = {
  id: MONTHLY_PASS,
  title: 'Monthly pass',
  hearts: 600,
  price: '6.99',
  days: 30,
  daily: 80,
};

/**
 * Its hearts are also the full mark of the plan card: 250 left show as 25 percent, 1500 as 100.
 */
export const PLAN: Product = {
  id: 'standardplan',
  title: 'Standard plan',
  hearts: 1000,
  price: '4.99',
  plan: 'standard',
};

/** What the profile's plan card shows. A plan of this service never runs out. */
export const planLines = (hearts: number) => ({
  percentage: Math.min(Math.round((hearts / PLAN.hearts) * 100), 100),
  text: `${hearts} hearts left`,
  time: 'No end date',
});

const PRODUCTS: Product[] = [...PACKS, PASS, PLAN];

/**
 * Undefined for an unknown id or one that is not a string.
 */
export const productNamed = (id: unknown) => PRODUCTS.find((product) => product.id === id);
