import { optimistic } from '@/actions/optimistic';
import type { ApiResponse } from '@/core/endpoint';
import type { PagedRows } from './use-paged-list';

/** Takes a row out at once; it returns to its place if the service keeps it. */
export function removeRow<Item>(list: PagedRows<Item>, row: Item, call: () => Promise<ApiResponse>) {
  const id = list.idOf(row);
  const index = list.items.findIndex((other) => list.idOf(other) === id);
  return optimistic(
    () => list.remove(id),
    call,
    () => list.add(row, index),
  );
}
