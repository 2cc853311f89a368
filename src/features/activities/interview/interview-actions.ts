/*
 * Calls the interview endpoints and keeps the store's interview slice in step with the replies.
 * Both reads note the user id before the request and store nothing if another user is current when
 * the reply arrives.
 */
import { paidCall } from '@/actions/paid-call';
import { currentUserId } from '@/actions/user';
import { checkInterviewFreeApi, generateInterviewApi, getInterviewCandidatesApi } from '@/core/api/role';
import { CODES } from '@/core/codes';
import { interviewGenerated, updateInterview, updateInterviewCandidatesData } from '@/state/interview';
import { store } from '@/state/store';
import { countedPage } from '@/ui/lists/counted-page';

const GENERATION_MS = 60_000;

const stored = () => store.getState().interview;

/** Gives the reply's code. */
export async function getInterviewStatus() {
  const userId = currentUserId();
  const { code, data } = await checkInterviewFreeApi({});
  if (code === 0 && data && userId === currentUserId()) store.dispatch(updateInterview(data));
  return code;
}

/** Reads a page of candidates into the store, where page 1 starts the list over. Undefined after a failure. */
export async function fetchInterviewCandidates(page: number) {
  const userId = currentUserId();
  const paging = { page, pageSize: stored().interviewCandidatesData.pageSize };
  const { code, data } = await getInterviewCandidatesApi(paging);
  if (code !== 0 || userId !== currentUserId()) return undefined;
  const loaded = countedPage(paging, data?.items, data?.total);
  // Read after the await, so that changes made to the slice during the request are kept.
  const before = stored().interviewCandidatesData;
  // Page 2 with 10 rows on top of 10 held gives 20, while page 1 drops the held rows. The page
  // stored below is the next one to ask for.
  const items = [...(page > 1 ? before.items : []), ...loaded.items];
  store.dispatch(
    updateInterviewCandidatesData({ ...before, items, total: data?.total ?? 0, page: page + 1 }),
  );
  return loaded;
}

/** Gives the interview's id, or undefined when none came. Asking again for the same character costs nothing. */
export async function generateInterview(roleId: string) {
  const { code, data } = await paidCall({
    call: () => generateInterviewApi({ roleId }),
    balance: ({ remains }) => remains,
    failure: '',
    forget: () => store.dispatch(updateInterview({ ...stored().interview, is_free: false })),
    reload: async () => {
      // The status reply alone decides the result; a failed candidate page does not count against
      // it.
      const [statusCode] = await Promise.all([getInterviewStatus(), fetchInterviewCandidates(1)]);
      return statusCode !== CODES.no_reply;
    },
    timeout: GENERATION_MS,
  });
  if (code !== 0) return undefined;
  // An empty string still means the call succeeded, so callers must test for undefined.
  const interviewId = data?.interview_id ?? '';
  const wasFree = stored().interview.is_free;
  store.dispatch(interviewGenerated({ roleId, interviewId }));
  // Not awaited, so the caller gets the id without waiting for the refreshed status.
  if (wasFree) void getInterviewStatus();
  return interviewId;
}
