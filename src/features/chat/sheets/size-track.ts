import { TEXT_SIZES } from '@/core/chat-text-size';

/** Width of the place that a finger hits. */
export const SLOT = 36;

const LAST = TEXT_SIZES.length - 1;

/** The size under a finger that began on the slot of `from` and moved by `travel`; none between two slots. */
export function draggedSize(from: number, travel: number, trackWidth: number): number | undefined {
  const step = trackWidth / LAST;
  const probe = TEXT_SIZES.findIndex((size) => size === from) * step + travel;
  return TEXT_SIZES.find(
    (_, slot) => (slot === 0 || probe >= slot * step) && (slot === LAST || probe <= slot * step + SLOT),
  );
}
