import { useEffect, useState } from 'react';

import { getBannerApi } from '@/core/api/role';
import type { Banner } from '@/core/api/role-records';

/** The banners, read anew for each `key`. A failed call leaves those that were there. */
export function useBanners(key: string): readonly Banner[] {
  const [banners, setBanners] = useState<readonly Banner[]>([]);
  useEffect(() => {
    let isNewest = true;
    void getBannerApi().then(({ code, data }) => {
      if (code === 0 && isNewest) setBanners(data?.items ?? []);
    });
    return () => {
      isNewest = false;
    };
  }, [key]);
  return banners;
}
