import { useEffect } from 'react';

import { payInstance } from '@/actions/purchase';
import { refreshRedDots } from '@/actions/red-dots';
import { loadPopularTerms, restoreSearchHistory } from '@/actions/search-terms';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { HOMEPAGE_VIEW } from '@/core/event-names';
import { openRoute } from '@/core/navigation';
import { addTokenForPushNotification } from '@/core/push-token';
import { hideToastOf } from '@/core/toast';
import { onNotificationTap } from '@/platform/notification-taps';
import { requestTrackingPermission } from '@/platform/tracking';
import { getForumConfigAction } from '@/state/forum';
import { useAppSelector } from '@/state/hooks';
import { updateNotificationRedDot, updatePostRemindRedDot } from '@/state/red-dot';
import { store } from '@/state/store';
import { selectUserId } from '@/state/user';
import { useSocket } from './socket-provider';

import { tellOfDiary } from './diary-news';

const onNotification = () => void store.dispatch(updateNotificationRedDot(true));
const onPostReply = () => void store.dispatch(updatePostRemindRedDot(currentUserId()));

/**
 * What the app does for its user as long as the tabs stand: it hears the service's news, opens what a tapped
 * notification leads to, and loads what other tabs show of themselves. The home tab is the one that is always there.
 */
export function useAppDuties() {
  const userId = useAppSelector(selectUserId);
  const language = useAppSelector((state) => state.language.appLanguage);
  const { socket } = useSocket();

  useEffect(() => {
    restoreSearchHistory();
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
  }, [userId]);

  useEffect(() => {
    void triggerEvent(HOMEPAGE_VIEW, { pagename: 'square' });
    void loadPopularTerms();
  }, [language]);

  useEffect(() => {
    if (!socket) return;
    socket.on('updatePostV2', onPostReply);
    socket.on('newNotification', onNotification);
    socket.on('updateDiary', tellOfDiary);
    return () => {
      socket.off('updatePostV2', onPostReply);
      socket.off('newNotification', onNotification);
      socket.off('updateDiary', tellOfDiary);
      // It stays until it is answered, and is not meant for whoever signs in next.
      hideToastOf('diaryToast');
    };
  }, [socket]);
}
