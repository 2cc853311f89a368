import { paidCall } from '@/actions/paid-call';
import { refreshAppUser } from '@/actions/user';
import { catchDreamApi, checkDreamFreeApi, getAbnormalDreamApi, type DreamRecord } from '@/core/api/dream';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { openPage } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { failureText } from '@/core/toast';
import { noteDreamChange, updateUserFreeLeft } from '@/state/dream';
import { store } from '@/state/store';

/** The conversation that a dream screen is about. */
export interface DreamPlace {
  roleId: string;
  convId: string;
}

/** Longer than the catch and the look for its lost reply together, each of which has a limit of its own. */
const CATCH_TIMEOUT_MS = 65_000;

export function openCards({ id, dream_type }: Partial<DreamRecord>, { roleId, convId }: DreamPlace) {
  if (id) openPage('/dream-start', { dreamType: dream_type, id, roleId, convId });
}

export const findUnfinished = (convId: string) => withTimeout(getAbnormalDreamApi({ convId }), NO_REPLY);

/** Takes over the service's count of free draws; after a failure it is unknown. Gives the reply's code. */
export async function askFreeLeft(convId: string) {
  const { code, data } = await withTimeout(checkDreamFreeApi({ convId }), NO_REPLY);
  store.dispatch(updateUserFreeLeft({ convId, freeLeft: code === 0 ? data?.freeLeft : undefined }));
  return code;
}

/** A failed catch may have been carried out and paid for: its dream then waits as the unfinished one. */
async function catchOrRecover(convId: string): ReturnType<typeof catchDreamApi> {
  const reply = await withTimeout(catchDreamApi({ convId }), NO_REPLY);
  if (reply.code === 0 || reply.code === CODES.no_message) return reply;
  const unfinished = await findUnfinished(convId);
  if (unfinished.code !== 0 || !unfinished.data?.id) {
    // It may have been the last free one, and the button must not go on promising it.
    if (unfinished.code !== 0) store.dispatch(updateUserFreeLeft({ convId, freeLeft: undefined }));
    return reply;
  }
  void refreshAppUser();
  return unfinished;
}

/** Draws a dream, free or for hearts as the service decides. Whatever failed, the user has been told. */
export async function catchDream(convId: string) {
  const held = store.getState().dream.freeLeft[convId];
  const reply = await paidCall({
    call: () => catchOrRecover(convId),
    balance: ({ remains }) => remains,
    failure: failureText,
    timeout: CATCH_TIMEOUT_MS,
  });
  if (reply.code === 0) {
    store.dispatch(updateUserFreeLeft({ convId, freeLeft: held === undefined ? held : held - 1 }));
    store.dispatch(noteDreamChange());
  }
  return reply;
}
