import { useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';

import { useScreenFocused } from './screen-focus';

/** Popups that are due, the one that shows first. */
let due: readonly string[] = [];
const listeners = new Set<() => void>();

function setDue(next: readonly string[]) {
  due = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * For popups that nobody pressed for: news at start, a flag in the store. They draw on the focused screen only,
 * and one at a time; a second one that is due waits for the first.
 */
export function FocusedPopup({ due: wanted, children }: { due: boolean; children: ReactNode }) {
  const id = useId();
  const waits = useScreenFocused() && wanted;
  useEffect(() => {
    if (!waits) return;
    setDue([...due, id]);
    return () => setDue(due.filter((other) => other !== id));
  }, [waits, id]);
  const first = useSyncExternalStore(subscribe, () => due[0] === id);
  return waits && first ? children : null;
}
