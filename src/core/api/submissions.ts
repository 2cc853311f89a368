/*
 * Declares two POST operations for task submissions; loading the module sends nothing, since
 * `post` only builds the functions that callers invoke later.
 */
import { post } from '../endpoint';
import type { SubmissionHistoryRow, SubmissionRecord } from './activity-records';
import type { ByUser, Paging } from './fields';

export const submitApi = post<SubmissionRecord>('/api/app/task/submitApi');
export const getSubmissionApi = post<
  ByUser & Paging & { taskType: string },
  { data?: SubmissionHistoryRow[]; total?: number }
>('/api/app/task/getSubmissionApi');
