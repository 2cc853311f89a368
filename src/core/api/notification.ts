import { post } from '../endpoint';
import type { ByUser, Paging } from './fields';

/** Tells the service where to send this device's push messages. */
export const getTokenApi = post<ByUser & { token: string }>('/api/app/notification/getTokenApi');
/** Changes nothing: it asks whether there are unread notices. */
export const updateRedDotApi = post<ByUser, { data: boolean }>('/api/app/notification/updateRedDotApi');
export const getNotificationApiV2 = post<ByUser & Paging & { type: string }>(
  '/api/app/notification/getNotificationApiV2',
);
export const updateRewardStatus = post<
  ByUser & { submissionId: string; reward: unknown; rewardStatus: 'claimed' }
>('/api/app/notification/updateRewardStatus');

/** The task submission that a "System" notice reports. */
export interface RewardTaskDetail {
  /** Of the submission. */
  id: string;
  task_type: string;
  /** Only an "Approved" one can be claimed. */
  status: string;
  reward: number;
  reward_status: 'unclaimed' | 'claimed';
  detail_json?: { views?: number | string; link?: string };
}
