import type { Page } from './use-paged-list';

export const PAGE_SIZE = 10;

/** One page of a list whose replies say how many rows there are in all. */
export const countedPage = <Row>(
  page: number,
  items: Row[] | undefined,
  total: number | undefined,
): Page<Row> => ({
  items: items ?? [],
  ended: page * PAGE_SIZE >= (total ?? 0),
});
