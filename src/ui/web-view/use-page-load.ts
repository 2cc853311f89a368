import { useEffect, useRef, useState } from 'react';

import type { WebFrameHandle } from '@/platform/web-frame-types';

const SLOW = 15_000;
const TOO_SLOW = 60_000;

const NO_ADDRESS = 'Link is empty or parsing failed';
const TIMEOUT = 'Loading timeout (>60s): The link may be unreachable or the server is too slow';

/** How the loading of one address stands, and what the user can do about it. */
export function usePageLoad(address: string) {
  const frame = useRef<WebFrameHandle>(null);
  const [isLoading, setLoading] = useState(true);
  const [error, setError] = useState(address ? '' : NO_ADDRESS);
  // Only the first load is watched: whoever tries again has chosen to wait.
  const [watch, setWatch] = useState<'on' | 'slow' | 'over'>(address ? 'on' : 'over');
  const isWatched = watch !== 'over';

  useEffect(() => {
    if (!isWatched) return;
    const timers = [
      setTimeout(() => setWatch((now) => (now === 'on' ? 'slow' : now)), SLOW),
      setTimeout(() => {
        frame.current?.stopLoading();
        setWatch('over');
        setError(TIMEOUT);
      }, TOO_SLOW),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isWatched]);

  const fail = (text: string) => {
    setWatch('over');
    setError(text);
  };

  return {
    frame,
    error,
    isLoading: isLoading && !error,
    isSlow: watch === 'slow',
    events: {
      onLoadStart: () => setLoading(true),
      onLoadEnd: () => {
        setWatch('over');
        setLoading(false);
      },
      onError: (description: string) => fail(`failed to load: ${description || 'unknown'}`),
    },
    stop: () => {
      frame.current?.stopLoading();
      fail('Loading stopped');
    },
    retry: () => {
      // Without an address nothing would ever end the wait.
      if (!address) return;
      setLoading(true);
      setError('');
      frame.current?.reload();
    },
  };
}
