/*
 * Checks pollShares on rounding, the rest left to the last option, and polls without votes or
 * options. In the last case eight shares of 13 already make 104, so the rest is held at 0.
 */
import { pollShares } from './poll-shares';

it.each([
  [
    [1, 2],
    [33, 67],
  ],
  [
    [1, 1, 1],
    [33, 33, 34],
  ],
  [
    [1, 1, 1, 0],
    [33, 33, 33, 1],
  ],
  [
    [1, 7],
    [13, 87],
  ],
  [
    [23, 17],
    [58, 42],
  ],
  [[5], [100]],
  [
    [0, 0],
    [0, 0],
  ],
  [[], []],
  [
    [1, 1, 1, 1, 1, 1, 1, 1, 0],
    [13, 13, 13, 13, 13, 13, 13, 13, 0],
  ],
])('shares the votes %j as %j percent', (votes, shares) => {
  expect(pollShares(votes)).toEqual(shares);
});
