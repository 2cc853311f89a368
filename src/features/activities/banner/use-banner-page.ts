import { useState } from 'react';

import { triggerEvent } from '@/core/analytics';
import type { BannerPage } from '@/core/api/activity-records';
import type { ApiResponse } from '@/core/endpoint';
import { BANNER_TAB_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { cardId } from '@/features/discovery/cards/water-fall';
import { usePagedList } from '@/ui/lists/use-paged-list';
import type { TabItem } from '@/ui/tab-list';

import { mergeBanner, tabRows } from './banner-record';

export const PAGE_SIZE = 20;

type Ask = (body: {
  bannerId: string;
  sort: string;
  pageSize: number;
  page: number;
}) => Promise<ApiResponse<BannerPage | null>>;

/** An event and its characters, tab by tab. Without `firstSort` the first of the service's tabs counts as chosen. */
export function useBannerPage(bannerId: string, ask: Ask, firstSort = '') {
  const [banner, setBanner] = useState<BannerPage>();
  const [chosen, setChosen] = useState(firstSort);
  const tabs = tabRows(banner?.tabs);
  const sort = chosen || (tabs[0]?.value ?? '');

  const list = usePagedList({
    of: chosen,
    idOf: cardId,
    load: async (page) => {
      const { code, data } = await ask({ bannerId, sort, pageSize: PAGE_SIZE, page });
      if (code !== 0) return undefined;
      setBanner((before) => mergeBanner(before, data ?? {}, page));
      // Without a total, the list ends with its first empty page.
      return { items: data?.items ?? [], ended: !!data?.total && page * PAGE_SIZE >= data.total };
    },
  });

  const bannername = banner?.title ?? '';
  return {
    /** Undefined until the first reply. */
    banner,
    list,
    tabs,
    sort,
    report: (event: string) => void triggerEvent(event, { bannername }),
    /** Tells whether that starts another list. */
    chooseTab: ({ label, value }: TabItem) => {
      void triggerEvent(BANNER_TAB_CLICK, { bannername, tabname: label });
      setChosen(value);
      return value !== chosen;
    },
    toTask: () =>
      openPage('/custom-activity', {
        id: banner?.banner_page_config ?? '',
        from: 'activity',
        bannerId,
        title: bannername,
      }),
  };
}

export type OpenBanner = ReturnType<typeof useBannerPage>;
