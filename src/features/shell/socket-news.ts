import { getTalkLists } from '@/actions/conversations';
import { refreshRedDots } from '@/actions/red-dots';
import { currentUserId, refreshPlan } from '@/actions/user';
import { appEvents, type DiaryUpdateEvent } from '@/core/app-events';
import { openPage } from '@/core/navigation';
import type { AppSocket } from '@/core/socket';
import { showToast } from '@/core/toast';
import { updateNotificationRedDot, updatePostRemindRedDot } from '@/state/red-dot';
import { store } from '@/state/store';

/** Many a notice tells of hearts that were added. */
function onNotification() {
  store.dispatch(updateNotificationRedDot(true));
  void refreshPlan(currentUserId());
}

const onPostReply = () => void store.dispatch(updatePostRemindRedDot(currentUserId()));

/** A character wrote into its diary: the conversation counts as unread until the page is opened. */
function tellOfDiary(news: DiaryUpdateEvent | null | undefined) {
  if (!news) return;
  appEvents.emit('refresh_chat_history', { ...news, is_read: false });
  appEvents.emit('refresh_chat_diary', news);

  const toDetail = () => {
    appEvents.emit('refresh_chat_history', { ...news, is_read: true });
    const { conv_id: convId, role_name: roleName, role_id: roleId, year, month, day } = news;
    openPage('/diary-detail', { convId, source: 'toast', roleName, year, month, day, roleId });
  };
  showToast({
    type: 'diaryToast',
    text1: news.role_name,
    text2: news.toast_string,
    autoHide: false,
    about: news.conv_id,
    props: { avatar: news.role_avatar_full, toDetail },
  });
}

/** After a reconnect: reads what missed events would have told. Screens that show more of it hear "news-missed". */
export function catchUp() {
  void refreshRedDots();
  void refreshPlan(currentUserId());
  void getTalkLists();
  appEvents.emit('news-missed');
}

/** Turns the service's news into red dots and toasts, on whatever screen the app was opened. Gives the way to stop. */
export function followNews(socket: AppSocket) {
  socket.on('updatePostV2', onPostReply).on('newNotification', onNotification).on('updateDiary', tellOfDiary);
  return () => {
    socket
      .off('updatePostV2', onPostReply)
      .off('newNotification', onNotification)
      .off('updateDiary', tellOfDiary);
  };
}
