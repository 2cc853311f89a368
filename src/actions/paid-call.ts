import { CODES } from '@/core/codes';
import { NO_REPLY, type ApiResponse } from '@/core/endpoint';
import { getToastMessage } from '@/core/text/toast-message';
import { withTimeout } from '@/core/timing';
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
  /** Said after any other failure, in place of the usual words; a function gets the reply's code. */
  failure?: string | ((code: number) => string);
  /** Shows no toast for such a failure. */
  isSilent?: boolean;
  /** Reads what the action changes: after a lost reply nobody knows whether it was done, and paid. */
  reload?: () => unknown;
  /** Milliseconds until the reply counts as lost; 30 s unless given. The endpoint's own `timeout` must not be shorter. */
  timeout?: number;
}

/** Opens the popup "out of credits", which every screen that spends hearts mounts. */
export const sayOutOfHearts = () => store.dispatch(updateShowMsgLimitPopup(true));

/**
 * Whatever costs hearts goes through here. Return its promise from the button's `onPress`: the button then takes no
 * second press. Gives the reply; whatever failed, the user has been told.
 */
export async function paidCall<Data>({
  call,
  balance,
  closeDialogs,
  failure,
  isSilent,
  reload,
  timeout,
}: PaidCall<Data>): Promise<ApiResponse<Data | null>> {
  const userId = currentUserId();
  const reply = await withTimeout(call(), NO_REPLY, timeout);
  // Whoever has signed out meanwhile is told nothing, and neither is the next person.
  if (userId !== currentUserId()) return reply;

  if (reply.code === 0) {
    if (reply.data) setHearts(userId, balance(reply.data));
  } else if (reply.code === CODES.no_message) {
    closeDialogs?.();
    sayOutOfHearts();
  } else {
    if (!isSilent)
      sayError(typeof failure === 'function' ? failure(reply.code) : (failure ?? getToastMessage(reply)));
    if (reply.code === CODES.no_reply) {
      void refreshAppUser();
      await withTimeout(Promise.resolve(reload?.()), undefined);
    }
  }
  return reply;
}
