/*
 * Chooses the handler for a notice without running it, so callers can decide on their layout
 * before any press. The type is checked first, then a web link, then an approved reward task.
 */
import type { NotificationRecord } from '@/core/api/notification';
import { openCreator, openPage, openRole, openWebPage } from '@/core/navigation';

import { rewardTypeOf } from './reward-task';

/** Opens what a notice speaks of; undefined for one that leads nowhere. */
export function targetOf(notice: NotificationRecord): (() => void) | undefined {
  const { type, link, title, to_role_id, to_role_name, from_user_id, task_detail } = notice;
  if (type === 'Favorites') return to_role_id ? () => openRole(to_role_id) : undefined;
  if (type === 'Followers')
    return from_user_id ? () => openCreator(from_user_id, { source: 'notification' }) : undefined;
  // Comes before the task check, so a notice with both opens the web page.
  if (notice.need_link === 'yes') return () => openWebPage(link ?? '');
  if (!rewardTypeOf(task_detail) || task_detail?.status !== 'Approved') return undefined;
  // The task travels as a JSON string in the route parameters, and an empty role name adds no
  // parameter.
  return () =>
    openPage('/notification-details', {
      title: title ?? '',
      taskDetail: JSON.stringify(task_detail),
      ...(to_role_name && { roleName: to_role_name }),
    });
}
