import { CODES } from '@/core/codes';
import { useLeaveIfOpen } from '@/core/navigation';
import { sleep } from '@/core/timing';
import { useBusy } from '@/ui/use-busy';

import { catchDream, openCards, type DreamPlace } from './catch-dream';

/** From the last tap on a draw button until it acts. */
export const DRAW_DELAY_MS = 500;
const COOL_DOWN_MS = 2000;

interface DrawOptions {
  /** The button stays off for a while after the call. */
  coolsDown: boolean;
  /** The call has ended, other than for lack of hearts. */
  onEnded?: () => void;
}

/** One draw at a time, leading to the cards. For whoever has left meanwhile, the dream waits as the unfinished one. */
export function useDreamDraw(place: DreamPlace, { coolsDown, onEnded }: DrawOptions) {
  const [isDrawing, run] = useBusy();
  const leaveIfOpen = useLeaveIfOpen();
  const draw = () =>
    run(async () => {
      const { code, data } = await catchDream(place.convId);
      if (code === CODES.no_message) return;
      onEnded?.();
      if (code === 0 && data) leaveIfOpen(() => openCards(data, place));
      if (coolsDown) await sleep(COOL_DOWN_MS);
    });
  return { isDrawing, draw };
}
