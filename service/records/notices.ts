import { randomUUID } from 'node:crypto';

import type { RewardTaskDetail } from '../../src/core/api/notification';
import type { Call } from '../http/answer';
import { table } from '../state';

/** A line of somebody's notification list. */
export interface Notice {
  id: string;
  userId: string;
  type: 'System' | 'Favorites' | 'Followers';
  title: string;
  /** Words between single asterisks are highlighted. */
  content: string;
  /** The web page that it opens. */
  link?: string;
  /** The character that it is about, and the user who acted. */
  to_role_id?: string;
  from_user_id?: string;
  task_detail?: RewardTaskDetail;
  at: number;
  is_read: boolean;
}

export const notices = table<Notice>('notices');

/** Stores a notice for the user `userId` and tells that user's devices. */
export function notify({ state, now, emitTo }: Call, fields: Omit<Notice, 'id' | 'at' | 'is_read'>): Notice {
  const notice = { ...fields, id: randomUUID(), at: now, is_read: false };
  notices(state).set(notice.id, notice);
  emitTo(notice.userId, 'newNotification', { type: notice.type });
  return notice;
}

/** A name in a notice's `content`. Asterisks of its own would end the highlight early. */
export const highlighted = (name: string) => `*${name.replaceAll('*', '')}*`;
