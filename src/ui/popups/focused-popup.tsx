import { useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';

import { createObservable } from '@/platform/observable';

import { useScreenFocused } from '../screen-focus';

/** Popups that are due, the one that shows first. */
const due = createObservable<readonly string[]>([]);

/**
 * For popups that nobody pressed for: news at start, a flag in the store. They draw on the focused screen only,
 * and one at a time; a second one that is due waits for the first.
 */
export function FocusedPopup({ due: wanted, children }: { due: boolean; children: ReactNode }) {
  const id = useId();
  const waits = useScreenFocused() && wanted;
  useEffect(() => {
    if (!waits) return;
    due.set([...due.get(), id]);
    return () => due.set(due.get().filter((other) => other !== id));
  }, [waits, id]);
  const first = useSyncExternalStore(due.subscribe, () => due.get()[0] === id);
  return waits && first ? children : null;
}
