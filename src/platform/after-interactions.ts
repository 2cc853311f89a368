/** Runs once the animations of the moment are through and the app has nothing else to do. */
export function afterInteractions(run: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: 1000 });
  else setTimeout(run, 0);
}
