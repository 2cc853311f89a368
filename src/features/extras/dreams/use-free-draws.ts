import { useLeaveIfOpen } from '@/core/navigation';
import { failureText, sayError } from '@/core/toast';
import { useLoad } from '@/ui/lists/use-load';

import { askFreeLeft, findUnfinished, openCards, type DreamPlace } from './catch-dream';

/** Asks for the count of free draws when the screen opens. With `resumes`, an unfinished dream is taken up too. */
export function useFreeDraws(place: DreamPlace, { resumes = false } = {}) {
  const leaveIfOpen = useLeaveIfOpen();
  const { phase, reload } = useLoad({
    load: async () => {
      const code = await askFreeLeft(place.convId);
      const unfinished = resumes && code === 0 ? await findUnfinished(place.convId) : undefined;
      const failure = code || unfinished?.code;
      if (!failure) return unfinished?.data ?? {};
      leaveIfOpen(() => sayError(failureText(failure)));
      return undefined;
    },
    onLoaded: (unfinished) => leaveIfOpen(() => openCards(unfinished, place)),
  });
  return { isChecking: phase === 'loading', hasFailed: phase === 'failed', checkAgain: reload };
}
