import { paidCall } from '@/actions/paid-call';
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

/** Draws a dream, free or for hearts as the service decides. Whatever failed, the user has been told. */
export async function catchDream(convId: string) {
  const held = store.getState().dream.freeLeft[convId];
  let unfinished: Awaited<ReturnType<typeof findUnfinished>> = NO_REPLY;
  const reply = await paidCall({
    call: () => catchDreamApi({ convId }),
    balance: ({ remains }) => remains,
    failure: failureText,
    forget: () => store.dispatch(updateUserFreeLeft({ convId, freeLeft: undefined })),
    reload: async () => {
      unfinished = await findUnfinished(convId);
      return (await askFreeLeft(convId)) !== CODES.no_reply;
    },
  });
  if (reply.code === 0)
    store.dispatch(updateUserFreeLeft({ convId, freeLeft: held === undefined ? held : held - 1 }));
  // A failed catch may have been carried out and paid for: its dream then waits as the unfinished one.
  const caught = unfinished.data?.id ? unfinished : reply;
  if (caught.code === 0) store.dispatch(noteDreamChange());
  return caught;
}
