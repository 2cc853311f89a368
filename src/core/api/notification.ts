import { post } from '../endpoint';
import type { ByUser, Paging } from './fields';

/** Tells the service where to send this device's push messages. */
export const getTokenApi = post<ByUser & { token: string }>('/api/app/notification/getTokenApi');
/** Changes nothing: it asks whether there are unread notices. */
export const updateRedDotApi = post<ByUser, { data: boolean }>('/api/app/notification/updateRedDotApi');
export const getNotificationApiV2 = post<
  ByUser & Paging & { type: string },
  { data?: NotificationRecord[]; total?: number }
>('/api/app/notification/getNotificationApiV2');
export const updateRewardStatus = post<
  ByUser & { submissionId: string; reward: unknown; rewardStatus: 'claimed' }
>('/api/app/notification/updateRewardStatus');

export interface NotificationRecord {
  id: string;
  /** "System", "Favorites" or "Followers"; any other is not shown. */
  type: string;
  title?: string;
  /** Words between single asterisks are highlighted. */
  content?: string;
  time_string?: string;
  /** "yes": it opens the web page `link`. */
  need_link?: string;
  link?: string;
  to_role_id?: string;
  to_role_name?: string;
  to_role_avatar_full?: string;
  from_user_id?: string;
  from_user_avatar_full?: string;
  task_detail?: RewardTaskDetail;
}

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
