/*
 * Works out the red dots beside a chat page's entries, from marks on the device and from the diary
 * service, and writes them into the page's state.
 */
import { getDiaryListApi } from '@/core/api/diary';
import { DIARY_NEW_VERSION_KEY, DREAM_CHAT_SHOW_REDOT_KEY } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

import type { StepSession } from './step-session';

/** Red dots of entries that were never opened on this device. */
export function readEntryDots(session: StepSession) {
  const hasDreams = store.getState().user.user?.dream_group === 'B';
  session.setPage({
    isDiaryNew: !storage.get(DIARY_NEW_VERSION_KEY),
    isDreamNew: hasDreams && !storage.get(DREAM_CHAT_SHOW_REDOT_KEY),
  });
}

/** Counts the unread diary days of this month. */
export async function countDiaryDots(session: StepSession) {
  const { convId, isOpen } = session.bind();
  const today = new Date();
  // `getMonth` counts from 0, so March is 2 there and goes out as 3.
  const { code, data } = await getDiaryListApi({
    convId,
    year: today.getFullYear(),
    month: today.getMonth() + 1,
  });
  // A count that comes after the conversation was left is dropped.
  if (code === 0 && isOpen())
    session.setPage({ diaryDots: (data?.items ?? []).filter((day) => day.show_red_dot).length });
}
