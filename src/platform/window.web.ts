import { useSyncExternalStore } from 'react';

function onResize(listener: () => void) {
  addEventListener('resize', listener);
  return () => removeEventListener('resize', listener);
}

/** In a wide browser window the app is a column in its middle, see `public/index.html`. */
export const useWindowSize = () => ({
  width: useSyncExternalStore(onResize, () => document.body.clientWidth),
  height: useSyncExternalStore(onResize, () => document.body.clientHeight),
});

export const fromLeftEdge = (x: number) => x - document.body.getBoundingClientRect().left;
