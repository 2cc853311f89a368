import { useEffect, useEffectEvent, useRef } from 'react';

import { prepareAd, type Ad, type AdKind, type AdListeners } from '@/platform/ads';
import { logFailure } from '@/platform/log';
import { useAppSelector } from '@/state/hooks';

/**
 * Keeps an advertisement of the configured unit ready while the component lives. The result shows it and tells, once
 * it has closed, whether there was one.
 */
export function useAd(kind: AdKind, listeners: AdListeners = {}): () => Promise<boolean> {
  const unit = useAppSelector(({ advertise }) => advertise.config.android?.[kind]);
  const ad = useRef<Ad>(undefined);
  const onError = useEffectEvent((error: unknown) => listeners.onError?.(error));
  const onEarned = useEffectEvent(() => listeners.onEarned?.());

  useEffect(() => {
    if (!unit?.adUnitId) return;
    try {
      ad.current = prepareAd(kind, unit, { onError: (error) => onError(error), onEarned: () => onEarned() });
    } catch (error) {
      // Options that the library does not like must not take the screen down.
      logFailure('Advertisement', error);
    }
    return () => {
      ad.current?.dispose();
      ad.current = undefined;
    };
  }, [kind, unit]);

  return async () => (await ad.current?.show()) ?? false;
}
