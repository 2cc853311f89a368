import { useRef } from 'react';

import { triggerEvent } from '@/core/analytics';
import { getDiaryDetailApi, type DiaryEntry } from '@/core/api/diary';
import { appEvents } from '@/core/app-events';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { useLoadOnDemand } from '@/ui/lists/use-load';

import { partsOf } from './days';

/** The entries of the day that was asked for last. `onSettled` hears of each day whose load has ended. */
export function useDiaryDay(convId: string, onSettled: (date: string) => unknown) {
  const { data, phase, run } = useLoadOnDemand<DiaryEntry[]>();
  const asked = useRef('');

  const showDay = async (date: string) => {
    asked.current = date;
    await run(async () => {
      const { code, data } = await withTimeout(getDiaryDetailApi({ convId, ...partsOf(date) }), NO_REPLY);
      if (code !== 0) return undefined;
      const entries = data?.items ?? [];
      if (!entries.length) void triggerEvent('undiary_page');
      appEvents.emit('clear_chat_diary');
      return entries;
    });
    onSettled(date);
  };

  return {
    /** Never those of an earlier day. */
    entries: phase === 'loaded' ? data : undefined,
    hasFailed: phase === 'failed',
    showDay,
    retry: () => showDay(asked.current),
  };
}
