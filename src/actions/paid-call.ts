import { CODES } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { getToastMessage } from '@/core/text/toast-message';
import { sleep, withTimeout } from '@/core/timing';
import { sayError } from '@/core/toast';
import { updateShowMsgLimitPopup } from '@/state/chat';
import { store } from '@/state/store';

import { currentUserId, refreshAppUser, setHearts } from './user';

interface PaidCall<Data> {
  call: () => Promise<ApiResponse<Data | null>>;
  /** Where the reply carries the new balance. */
  balance: (data: Data) => unknown;
  /** Closes whatever would lie over the popup "out of credits". */
  closeDialogs?: () => void;
  /** Said after any other failure, in place of the usual words. A function gets the reply's code; no text, no toast. */
  failure?: string | ((code: number) => string | void);
  /** Drops the count or the price that the call may have changed: after a failure it is unknown, not as before. */
  forget?: () => void;
  /** Reads all that the call may have changed, but for the balance. False: no answer came, so it is tried again. */
  reload?: () => unknown;
  /** Milliseconds until the reply counts as lost; 30 s unless given. The endpoint's own `timeout` must not be shorter. */
  timeout?: number;
}

/** Opens the popup "out of credits", which every screen that spends hearts mounts. */
export const sayOutOfHearts = () => store.dispatch(updateShowMsgLimitPopup(true));

const RETRY_MS = 4000;

/** So many looks may fail while other answers come: the network is there, and one endpoint is broken. */
const MOST_MISSES = 5;

/** Failed calls that may have been carried out, and paid, all the same. */
const unclear = new Set<{ userId: string; reload?: () => unknown; misses: number }>();

/** Asks what has become of them, and what is left of the hearts. Tells whether all is clear. */
export async function clearUp(): Promise<boolean> {
  for (const call of unclear) if (call.userId !== currentUserId()) unclear.delete(call);
  if (!unclear.size) return true;
  const user = await withTimeout(refreshAppUser(), 'nothing');
  if (user === 'nothing') return false;
  await Promise.all(
    [...unclear].map(async (call) => {
      const answer = await withTimeout(Promise.resolve(call.reload?.()), false);
      if ((user === 'all' && answer !== false) || ++call.misses === MOST_MISSES) unclear.delete(call);
    }),
  );
  return !unclear.size;
}

let isLooking = false;

async function keepClearingUp() {
  if (isLooking) return;
  isLooking = true;
  do await sleep(RETRY_MS);
  while (!(await clearUp()));
  isLooking = false;
}

/** After a failed call: reads what it may have changed, now and, until an answer comes, again and again. */
export async function findOut(reload?: () => unknown) {
  unclear.add({ userId: currentUserId(), reload, misses: 0 });
  if (!(await clearUp())) void keepClearingUp();
}

/**
 * Whatever costs hearts goes through here. Return its promise from the button's `onPress`: the button then takes no
 * second press. Gives the reply; whatever failed, the user has been told.
 */
export async function paidCall<Data>({
  call,
  balance,
  closeDialogs,
  failure,
  forget,
  reload,
  timeout,
}: PaidCall<Data>): Promise<ApiResponse<Data | null>> {
  const userId = currentUserId();
  // Nothing more is sold until it is clear what was sold before.
  const isClear = await clearUp();
  if (userId !== currentUserId()) return NO_REPLY;
  const sent = isClear ? call() : Promise.resolve(NO_REPLY);
  const inTime = await withTimeout(sent, undefined, timeout);
  const reply = inTime ?? NO_REPLY;
  // Whoever has signed out meanwhile is told nothing, and neither is the next person.
  if (userId !== currentUserId()) return reply;

  if (reply.code === 0) {
    if (reply.data) setHearts(userId, balance(reply.data));
    return reply;
  }
  if (reply.code === CODES.no_message) {
    closeDialogs?.();
    sayOutOfHearts();
    return reply;
  }
  const text = typeof failure === 'function' ? failure(reply.code) : (failure ?? getToastMessage(reply));
  if (text) sayError(text);
  if (!isClear) return reply;

  const lookInto = async () => {
    if (userId !== currentUserId()) return;
    forget?.();
    await findOut(reload);
  };
  // After the time limit the call may still be carried out.
  if (!inTime) void sent.then(lookInto);
  await withTimeout(lookInto(), undefined, RETRY_MS);
  return reply;
}
