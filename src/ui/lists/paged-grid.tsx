import { PagedList, type PagedListProps } from './paged-list';

/** Cards of differing heights side by side, each in the column that is shortest so far. */
export const PagedGrid = <Item,>(props: PagedListProps<Item>) => (
  <PagedList masonry numColumns={2} {...props} />
);
