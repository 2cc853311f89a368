import { sayOutOfHearts } from '@/actions/paid-call';
import { currentUserId, refreshAppUser, setHearts } from '@/actions/user';
import { checkInterviewFreeApi, generateInterviewApi, getInterviewCandidatesApi } from '@/core/api/role';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { interviewGenerated, updateInterview, updateInterviewCandidatesData } from '@/state/interview';
import { store } from '@/state/store';
import { countedPage } from '@/ui/lists/counted-page';

const GENERATION_MS = 60_000;

const stored = () => store.getState().interview;

export async function getInterviewStatus() {
  const userId = currentUserId();
  const { code, data } = await checkInterviewFreeApi({});
  if (code === 0 && data && userId === currentUserId()) store.dispatch(updateInterview(data));
}

/** Reads a page of candidates into the store, where page 1 starts the list over. Undefined after a failure. */
export async function fetchInterviewCandidates(page: number) {
  const userId = currentUserId();
  const paging = { page, pageSize: stored().interviewCandidatesData.pageSize };
  const { code, data } = await getInterviewCandidatesApi(paging);
  if (code !== 0 || userId !== currentUserId()) return undefined;
  const loaded = countedPage(paging, data?.items, data?.total);
  const before = stored().interviewCandidatesData;
  const items = [...(page > 1 ? before.items : []), ...loaded.items];
  store.dispatch(
    updateInterviewCandidatesData({ ...before, items, total: data?.total ?? 0, page: page + 1 }),
  );
  return loaded;
}

/** Not through `paidCall`: a reply that comes after the time limit must still book the hearts and the interview. */
async function generateAndBook(roleId: string) {
  const userId = currentUserId();
  const reply = await generateInterviewApi({ roleId });
  if (reply.code !== 0 || userId !== currentUserId()) return reply;
  const wasFree = stored().interview.is_free;
  setHearts(userId, reply.data?.remains ?? 0);
  store.dispatch(interviewGenerated({ roleId, interviewId: reply.data?.interview_id ?? '' }));
  if (wasFree) void getInterviewStatus();
  return reply;
}

/** Gives the interview's id, or undefined when none came. Asking again for the same character costs nothing. */
export async function generateInterview(roleId: string) {
  const userId = currentUserId();
  const { code, data } = await withTimeout(generateAndBook(roleId), NO_REPLY, GENERATION_MS);
  if (userId !== currentUserId()) return undefined;
  if (code === CODES.no_message) sayOutOfHearts();
  // The service may have done the work all the same.
  if (code === CODES.no_reply)
    void Promise.all([refreshAppUser(), getInterviewStatus(), fetchInterviewCandidates(1)]);
  return code === 0 ? (data?.interview_id ?? '') : undefined;
}
