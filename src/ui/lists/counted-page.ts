import type { Page } from './use-paged-list';

/** One page of a list whose replies say how many rows there are in all. */
export const countedPage = <Row>(
  { page, pageSize }: { page: number; pageSize: number },
  items: Row[] | null | undefined,
  total: number | undefined,
): Page<Row> => ({
  items: items ?? [],
  ended: page * pageSize >= (total ?? 0),
});
