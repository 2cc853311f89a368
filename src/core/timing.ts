/**
 * Runs `run` once a burst of calls has ended, with the arguments of the last one. Make it once, not at every
 * drawing: each result has a timer of its own. Buttons use `useDelayedPress`, which forgets a press when its
 * screen goes.
 */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), ms);
  };
}

export const sleep = (ms: number) =>
  new Promise<number>((resolve) => {
    setTimeout(() => resolve(ms), ms);
  });

/** Where money is at stake, no answer after this time counts as a lost one. */
const PATIENCE_MS = 30_000;

/** What `work` gives, or `lost` when that takes longer than `ms`. The work itself goes on. */
export function withTimeout<Result, Lost>(
  work: Promise<Result>,
  lost: Lost,
  ms = PATIENCE_MS,
): Promise<Result | Lost> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(lost), ms);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
