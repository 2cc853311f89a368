import { useRef, useState } from 'react';

import { getDiaryListApi, type DiaryDayMarker } from '@/core/api/diary';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';

import { monthOf, partsOf } from './days';

/** By "2026-12". */
export type MarkersByMonth = Record<string, DiaryDayMarker[] | undefined>;

/** The markers of the months loaded so far, each kept apart: a late reply cannot blank another month. */
export function useDiaryMonths(convId: string) {
  const [markers, setMarkers] = useState<MarkersByMonth>({});
  const newest = useRef(new Map<string, symbol>());

  /** Loads the month of a date, and gives the reply's code. */
  const loadMonth = async (date: string) => {
    const { year, month } = partsOf(date);
    const [key, request] = [monthOf(date), Symbol()];
    newest.current.set(key, request);
    const { code, data } = await withTimeout(getDiaryListApi({ convId, year, month }), NO_REPLY);
    if (code === 0 && newest.current.get(key) === request)
      setMarkers((held) => ({ ...held, [key]: data?.items ?? [] }));
    return code;
  };

  const hasUnread = Object.values(markers).some((days) => days?.some((day) => day.show_red_dot));
  return { markers, hasUnread, loadMonth };
}
