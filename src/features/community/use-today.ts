import { useEffect, useState } from 'react';

import { onAppState } from '@/platform/app-state';

export const localDay = () => new Date().toDateString();

/** The local day; it changes at midnight, or on the return to the app if that slept through it. */
export function useToday() {
  const [today, setToday] = useState(localDay);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      clearTimeout(timer);
      setToday(localDay());
      timer = setTimeout(look, new Date().setHours(24, 0, 0, 0) - Date.now());
    };
    look();
    const stop = onAppState(look);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
  return today;
}
