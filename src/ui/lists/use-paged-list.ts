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
  /** Starts again from a first page that came with another call. */
  startWith: (first: Page<Item>) => Promise<void>;
  /** Goes on at this page, also after the end: the list has grown there. */
  readOn: (page: number) => Promise<void>;
  /** A new row, at the top; with `index` one that comes back to its place. */
  add: (item: Item, index?: number) => void;
  change: (id: string | number, fields: Partial<Item>) => void;
  remove: (id: string | number) => void;
}

/** Where the reading stands. */
const start = () => ({
  next: 1,
  ended: false,
  busy: false,
  /** Pages in a row that brought nothing new. */
  stale: 0,
  /** Rows went, so the first row of the next page moved up into the last one read. */
  shifted: false,
  /** A page asked for before the service had taken them out still holds them. */
  gone: new Set<string | number>(),
});

const FAILED = { first: 'firstFailed', refreshing: 'idle', more: 'moreFailed' } as const;

/** A list that the service hands out in pages. */
export function usePagedList<Item>({ load, idOf, of = '', rows }: Options<Item>): PagedRows<Item> {
  const own = useOwnRows<Item>();
  const { items, update } = rows ?? own;
  const [phase, setPhase] = useState<ListPhase>('first');
  const position = useRef(start());
  /** The position that the shown rows belong to; another one only while they are being read again. */
  const ofRows = useRef(start());

  /** Tells whether any row was new. A list that is handed the same rows as a new object would ask on, for ever. */
  const take = (page: readonly Item[], startOver: boolean): boolean => {
    let grew = false;
    update((now) => {
      const before = startOver ? [] : now;
      const known = new Set([...before.map(idOf), ...position.current.gone]);
      const fresh = page.filter((item) => !known.has(idOf(item)) && known.add(idOf(item)));
      grew = fresh.length > 0;
      return grew || before.length < now.length ? [...before, ...fresh] : now;
    });
    return grew;
  };

  const read = async (kind: 'first' | 'refreshing' | 'more', given?: Page<Item>): Promise<void> => {
    // A new start leaves the old position to the calls that still hold it: their replies count no more.
    if (kind !== 'more') position.current = start();
    const at = position.current;
    if (kind === 'first') ofRows.current = at;
    if (at.busy || at.ended) return;
    const page = at.shifted ? Math.max(1, at.next - 1) : at.next;
    const { shifted } = at;
    Object.assign(at, { busy: true, shifted: false });
    setPhase(kind);

    const reply = given ?? (await load(page).catch(() => undefined));
    if (at !== position.current) return;
    at.busy = false;
    if (!reply) {
      at.shifted ||= shifted;
      // The rows stay, and the next page is still the one behind them.
      if (kind === 'refreshing') {
        const before = ofRows.current;
        position.current = ofRows.current = {
          ...before,
          busy: false,
          shifted: before.shifted || at.shifted,
          gone: new Set([...before.gone, ...at.gone]),
        };
      }
      setPhase(FAILED[kind]);
      return;
    }
    ofRows.current = at;
    const grew = take(reply.items, kind !== 'more');
    at.stale = grew ? 0 : at.stale + 1;
    // A service that repeats its last page for ever has no more either.
    Object.assign(at, { next: page + 1, ended: reply.ended || !reply.items.length || at.stale > 2 });
    // A list that did not grow would never ask for the next page.
    if (!grew && !at.ended) return read('more');
    setPhase('idle');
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
    startWith: (first) => read('first', first),
    readOn: (page) => {
      Object.assign(position.current, { next: page, ended: false, stale: 0, shifted: false });
      return read('more');
    },
    add: (item, index = 0) => {
      position.current.gone.delete(idOf(item));
      update((now) => {
        const others = now.filter((row) => idOf(row) !== idOf(item));
        return [...others.slice(0, index), item, ...others.slice(index)];
      });
    },
    change: (id, fields) =>
      update((now) => now.map((row) => (idOf(row) === id ? { ...row, ...fields } : row))),
    remove: (id) => {
      position.current.shifted = true;
      position.current.gone.add(id);
      let left = 0;
      update((now) => {
        const rest = now.filter((row) => idOf(row) !== id);
        left = rest.length;
        return rest;
      });
      // Nobody scrolls in an empty list, yet more may follow.
      if (!left) void read('more');
    },
  };
}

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
