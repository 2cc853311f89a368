import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ShownRows } from './paged-list';
import type { ListPhase } from './use-paged-list';

interface Options<Item> extends Pick<ShownRows<Item>, 'items' | 'idOf'> {
  /** Puts the rows into their slice. Tells whether they came. */
  load: () => Promise<boolean>;
  /** Another value reads the rows again. */
  of: string;
}

/** Rows of a slice that come in one reply, for `PagedList`. */
export function useWholeList<Item>({ items, idOf, load, of }: Options<Item>): ShownRows<Item> {
  const [phase, setPhase] = useState<ListPhase>('refreshing');
  const newest = useRef(0);

  const read = async () => {
    const number = ++newest.current;
    const came = await load();
    if (number === newest.current) setPhase(came ? 'idle' : 'firstFailed');
  };

  const [shown, setShown] = useState(of);
  if (shown !== of) {
    setShown(of);
    setPhase('refreshing');
  }
  const begin = useEffectEvent(read);
  useEffect(() => void begin(), [of]);

  return {
    items,
    idOf,
    // A failure is only told in place of rows: those of an earlier reply stay.
    phase: phase === 'firstFailed' && items.length ? 'idle' : phase,
    reload: () => {
      setPhase('refreshing');
      return read();
    },
    loadMore: async () => {},
  };
}
