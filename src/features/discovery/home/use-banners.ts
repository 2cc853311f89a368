import { useEffect, useRef, useState } from 'react';

import { getBannerApi } from '@/core/api/role';
import type { Banner } from '@/core/api/role-records';

/** The banners, read anew for each `key`. A failed call leaves those that were there. */
export function useBanners(key: string) {
  const [banners, setBanners] = useState<readonly Banner[]>([]);
  const [attempt, setAttempt] = useState(0);
  const hasFailed = useRef(false);
  useEffect(() => {
    let isNewest = true;
    hasFailed.current = false;
    void getBannerApi().then(({ code, data }) => {
      if (!isNewest) return;
      hasFailed.current = code !== 0;
      if (code === 0) setBanners(data?.items ?? []);
    });
    return () => {
      isNewest = false;
    };
  }, [key, attempt]);

  /** After a start without a network the band would otherwise stay empty for the whole run. */
  const retryIfFailed = () => {
    if (hasFailed.current) setAttempt((last) => last + 1);
  };
  return { banners, retryIfFailed };
}
