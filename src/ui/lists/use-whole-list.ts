import type { ShownRows } from './paged-list';
import { useLoad } from './use-load';

interface Options<Item> extends Pick<ShownRows<Item>, 'items' | 'idOf'> {
  /** Puts the rows into their slice. Tells whether they came. */
  load: () => Promise<boolean>;
  /** Another value reads the rows again. */
  of: string;
}

/** Rows of a slice that come in one reply, for `PagedList`. */
export function useWholeList<Item>({ items, idOf, load, of }: Options<Item>): ShownRows<Item> {
  const { phase, reload } = useLoad({ of, load: async () => (await load()) || undefined });
  // A failure is only told in place of rows: those of an earlier reply stay.
  const settled = phase === 'failed' && !items.length ? 'firstFailed' : 'idle';
  return {
    items,
    idOf,
    phase: phase === 'loading' ? 'refreshing' : settled,
    reload,
    loadMore: async () => {},
  };
}
