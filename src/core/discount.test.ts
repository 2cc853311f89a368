/*
 * Group 'B' pays eight tenths as a number; others get the price back with its type unchanged.
 */
import { dealDiscount20 } from './discount';

test.each([
  [25, 'B', 20],
  [3, 'B', 2.4],
  ['10', 'B', 8],
  ['10', 'A', '10'],
  [10, undefined, 10],
])('%p costs group %p %p', (price, group, paid) => expect(dealDiscount20(price, group)).toBe(paid));
