import type { ApiResponse } from '@/core/endpoint';
import { sessionNumber } from '@/core/session';
import { sayFailed } from '@/core/toast';

type Call = () => Promise<ApiResponse>;

/** Shows a change at once and takes it back, with a notice, when the service did not make it. Tells whether it did. */
export async function optimistic(
  change: () => void,
  call: Call,
  undo: () => void,
  onFailed: () => void = sayFailed,
): Promise<boolean> {
  const session = sessionNumber();
  change();
  const { code } = await call();
  if (code === 0) return true;
  if (session === sessionNumber()) {
    undo();
    onFailed();
  }
  return false;
}

interface Wish {
  isOn: boolean;
  /** Shows the wish, or what really holds when it failed. */
  show: (isOn: boolean) => void;
  call: (isOn: boolean) => Promise<ApiResponse>;
  /** Tells of a failure in other words than the usual ones. */
  onFailed?: () => void;
}

const wishes = new Map<string, Wish>();

/**
 * For hearts, pins and switches that are tapped again before the service answered: one request for each target at a
 * time, and the last wish wins. `name` says what is switched, such as "collect:" and the character's id.
 */
export async function toggleOnServer(name: string, wish: Wish): Promise<void> {
  const session = sessionNumber();
  // A call that the last user left hanging must not swallow the next one's wish.
  const target = `${session}:${name}`;
  const isBusy = wishes.has(target);
  wish.show(wish.isOn);
  wishes.set(target, wish);
  if (isBusy) return;

  let onServer = !wish.isOn;
  const isSignedIn = () => session === sessionNumber();
  try {
    for (let next = wish; next.isOn !== onServer && isSignedIn(); next = wishes.get(target)!) {
      const { code } = await next.call(next.isOn);
      const isStillWished = wishes.get(target)!.isOn === next.isOn;
      if (code === 0) onServer = next.isOn;
      else if (isStillWished && isSignedIn()) {
        next.show(onServer);
        (next.onFailed ?? sayFailed)();
        break;
      }
    }
  } finally {
    wishes.delete(target);
  }
}
