import { useRef, useState } from 'react';

import { sleep } from '@/core/timing';

/** Within this time a second tap belongs to the first. */
export const SECOND_TAP = 400;

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';

/**
 * The guard of actions that pay, send or leave: `run` starts one and ignores every further call until it has
 * ended. The ref rises before the action starts, since two quick taps come before anything is drawn again. For a
 * list whose rows can be removed it keeps the second tap off the row that moves under the finger.
 */
export function useBusy(): [busy: boolean, run: (action: () => unknown) => void] {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = (action: () => unknown) => {
    if (running.current) return;
    running.current = true;
    const lower = () => {
      running.current = false;
      setBusy(false);
    };
    const ended = new Promise((resolve) => {
      const result = action();
      const waits = isPromise(result);
      if (waits) setBusy(true);
      resolve(waits ? result : sleep(SECOND_TAP));
    });
    void ended.finally(lower);
  };
  return [busy, run];
}
