import type { SubmissionRecord } from '@/core/api/activity-records';
import { CODES } from '@/core/codes';
import type { ApiResponse } from '@/core/endpoint';
import type { RouteParams } from '@/core/routes';
import type { ToastRequest } from '@/core/toast';
import { localize } from '@/i18n/translator';

/** What the blocks of one page share. */
export interface OpenActivity extends RouteParams<'/custom-activity'> {
  language: string;
  /** The address of each uploaded picture, by its block's key. They go out with every submission. */
  imageMap: Record<string, string>;
}

type Entry = { link: string; views: string } | { role_id: string };

export const buildSubmission = (
  userId: string,
  { id = '', bannerId, imageMap }: OpenActivity,
  reward: unknown,
  entry: Entry,
): SubmissionRecord => ({
  userId,
  taskType: id,
  reward,
  detail: { ...entry, ...imageMap },
  bannerId: bannerId ?? '',
  ...('link' in entry && bannerId && { activityFrom: bannerId }),
});

/** The toast for a reply, if it gets one. */
export function submissionResult(
  { code, msg }: Pick<ApiResponse, 'code' | 'msg'>,
  kind: 'post' | 'character',
  success: string | undefined,
): ToastRequest | undefined {
  const isPost = kind === 'post';
  if (code === 0 && success) return { type: 'success', text1: success };
  if (code === CODES.submit_duplicate)
    return { type: isPost ? 'error' : 'info', text1: localize('customActivity.toastMsg') };
  if (code === CODES.post_limit_length && isPost)
    return { type: 'error', text1: msg || localize('ugc.postFailed') };
  return undefined;
}
