import { useEffect } from 'react';

import { followConversations } from '@/actions/conversations';
import { payInstance } from '@/actions/purchase';
import { refreshRedDots } from '@/actions/red-dots';
import { openRoute } from '@/core/navigation';
import { addTokenForPushNotification } from '@/core/push-token';
import { onNotificationTap } from '@/platform/notification-taps';
import { requestTrackingPermission } from '@/platform/tracking';
import { getForumConfigAction } from '@/state/forum';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';

/**
 * What the app does as long as the tabs stand, whichever of them a link opened first. Not before: the launch gate
 * would close a notification's screen again, and onboarding asks for permissions in its own time.
 */
export function useAppDuties() {
  const userId = useAppSelector(selectUserId);

  useEffect(() => {
    void requestTrackingPermission();
    return onNotificationTap((data) => openRoute((data as { toRouter?: unknown } | null)?.toRouter));
  }, []);

  // After a reload the tabs stand before the user is known.
  useEffect(() => {
    if (!userId) return;
    void addTokenForPushNotification(userId);
    void payInstance.initIapConnection();
    void store.dispatch(getForumConfigAction());
    void refreshRedDots();
    return followConversations();
  }, [userId]);
}
