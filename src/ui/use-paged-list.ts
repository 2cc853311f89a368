import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface Page<Item> {
  items: readonly Item[];
  /** No further page follows. */
  ended: boolean;
}

/** Rows that live in a slice. `update` lays the change over the rows as they are now, not as they were drawn. */
export interface RowStore<Item> {
  items: readonly Item[];
  update: (change: (rows: readonly Item[]) => readonly Item[]) => void;
}

interface Options<Item> {
  /** Asks for one page, the first is 1. Undefined stands for a failed call. */
  load: (page: number) => Promise<Page<Item> | undefined>;
  idOf: (item: Item) => string | number;
  /** What the list shows (a tab, a search word): another value empties it and starts again. */
  of?: string;
  /** Left out, the list keeps its rows itself. */
  rows?: RowStore<Item>;
}

/**
 * - `first`: nothing to show yet, the first page is on its way. `firstFailed`: it did not come.
 * - `refreshing`: the rows stay while the first page is read again.
 * - `more`: the next page is on its way. `moreFailed`: it did not come.
 */
export type ListPhase = 'first' | 'firstFailed' | 'refreshing' | 'more' | 'moreFailed' | 'idle';

export interface PagedRows<Item> {
  items: readonly Item[];
  phase: ListPhase;
  idOf: (item: Item) => string | number;
  /** Reads the first page again. */
  reload: () => Promise<void>;
  /** Asks for the next page, unless a page is on its way or the end is reached. */
  loadMore: () => Promise<void>;
  /** A new row, at the top. */
  add: (item: Item) => void;
  change: (id: string | number, fields: Partial<Item>) => void;
  remove: (id: string | number) => void;
}

/** Where the reading stands. */
const start = () => ({ next: 1, ended: false, busy: false, shifted: false });

/** A list that the service hands out in pages. */
export function usePagedList<Item>({ load, idOf, of = '', rows }: Options<Item>): PagedRows<Item> {
  const own = useOwnRows<Item>();
  const { items, update } = rows ?? own;
  const [phase, setPhase] = useState<ListPhase>('first');
  const position = useRef(start());

  /** Tells whether any row was new. A list that is handed the same rows as a new object would ask on, for ever. */
  const take = (page: readonly Item[], startOver: boolean): boolean => {
    let grew = false;
    update((now) => {
      const before = startOver ? [] : now;
      const known = new Set(before.map(idOf));
      const fresh = page.filter((item) => !known.has(idOf(item)) && known.add(idOf(item)));
      grew = fresh.length > 0;
      return grew || before.length < now.length ? [...before, ...fresh] : now;
    });
    return grew;
  };

  const read = async (kind: 'first' | 'refreshing' | 'more'): Promise<void> => {
    // A new start leaves the old position to the calls that still hold it: their replies count no more.
    if (kind !== 'more') position.current = start();
    const at = position.current;
    if (at.busy || at.ended) return;
    const again = at.shifted;
    const page = again ? Math.max(1, at.next - 1) : at.next;
    Object.assign(at, { busy: true, shifted: false });
    setPhase(kind);

    const reply = await load(page).catch(() => undefined);
    if (at !== position.current) return;
    at.busy = false;
    if (!reply) {
      at.shifted ||= again;
      setPhase(FAILED[kind]);
      return;
    }
    Object.assign(at, { next: page + 1, ended: reply.ended || !reply.items.length });
    const grew = take(reply.items, kind !== 'more');
    setPhase('idle');
    // A page read again may bring nothing new, and then the list, grown by nothing, would never ask for the next.
    if (again && !grew) await read('more');
  };

  const shown = useRef(of);
  const begin = useEffectEvent(() => {
    if (shown.current !== of) update(() => []);
    shown.current = of;
    void read('first');
  });
  useEffect(() => {
    begin();
    return () => {
      position.current = start();
    };
  }, [of]);

  return {
    items,
    phase,
    idOf,
    reload: () => read(items.length ? 'refreshing' : 'first'),
    loadMore: () => read('more'),
    add: (item) => update((now) => [item, ...now.filter((row) => idOf(row) !== idOf(item))]),
    change: (id, fields) =>
      update((now) => now.map((row) => (idOf(row) === id ? { ...row, ...fields } : row))),
    remove: (id) => {
      // The rows behind it move up by one, the first of the next page into the last one read.
      position.current.shifted = true;
      update((now) => now.filter((row) => idOf(row) !== id));
    },
  };
}

const FAILED = { first: 'firstFailed', refreshing: 'idle', more: 'moreFailed' } as const;

function useOwnRows<Item>(): RowStore<Item> {
  const [items, setItems] = useState<readonly Item[]>([]);
  const latest = useRef(items);
  return {
    items,
    update: (change) => {
      latest.current = change(latest.current);
      setItems(latest.current);
    },
  };
}
