/*
 * Passes news of a diary entry to listening screens through app events, then offers the entry in a
 * toast.
 */
import { appEvents, type DiaryUpdateEvent } from '@/core/app-events';
import { openPage } from '@/core/navigation';
import { hideToast, showToast } from '@/core/toast';

/** A character wrote into its diary: the conversation counts as unread until the page is opened. */
export function tellOfDiary(news: DiaryUpdateEvent | null | undefined) {
  if (!news) return;
  appEvents.emit('refresh_chat_history', { ...news, is_read: false });
  appEvents.emit('refresh_chat_diary', news);

  // Reports the same conversation again, now as read, before the detail page opens. The toast must
  // be hidden by hand, as `autoHide: false` keeps it up.
  const toDetail = () => {
    appEvents.emit('refresh_chat_history', { ...news, is_read: true });
    hideToast();
    const { conv_id: convId, role_name: roleName, role_id: roleId, year, month, day } = news;
    openPage('/diary-detail', { convId, source: 'toast', roleName, year, month, day, roleId });
  };
  showToast({
    type: 'diaryToast',
    text1: news.role_name,
    text2: news.toast_string,
    autoHide: false,
    props: { avatar: news.role_avatar_full, onClose: hideToast, toDetail },
  });
}
