import { useState } from 'react';

import { useAppSelector } from '@/state/hooks';

/**
 * Names what a page of the home tab has to show, and follows `key` only while that page is in front: nothing is
 * loaded for a page that nobody looks at. Undefined until it was shown for the first time.
 */
export function useKeyWhenShown(page: number, key: string): string | undefined {
  const isShown = useAppSelector(({ newSearch }) => newSearch.swiperIndex === page);
  const [held, setHeld] = useState<string>();
  if (isShown && held !== key) setHeld(key);
  return isShown ? key : held;
}
