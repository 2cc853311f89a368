/*
 * Checks that a configured price replaces its default, that a price of 0 does not, and that free
 * actions follow the flags alone.
 */
import { shownPrices } from './prices';

it.each([
  [
    null,
    { forum: 60, post: 20, refresh: 60, moreComments: 20, comment: 2, isForumFree: false, isPostFree: false },
  ],
  [
    { refreshForumCost: 45, isCreateForumPostFree: true },
    { refresh: 45, forum: 60, isPostFree: true },
  ],
  [{ createForumCost: 0 }, { forum: 60, isForumFree: false }],
])('shows the configuration %j as %j', (config, prices) => {
  expect(shownPrices(config)).toMatchObject(prices);
});
