/*
 * Joins the entries of one day, the markers of the calendar's months and the paid unlocking of a
 * day. On opening it shows the day that the route names, or else today. A press in the calendar
 * loads an open day at once, but a locked one first raises the question of payment, and only a
 * successful unlock goes on to load it. The selected day is what ties the calendar, the question
 * and the unlock together.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { paidCall } from '@/actions/paid-call';
import { triggerEvent } from '@/core/analytics';
import { unlockDiaryApi, type DiaryDayMarker } from '@/core/api/diary';
import { appEvents } from '@/core/app-events';
import { CODES } from '@/core/codes';
import { goBack, useRouteParams } from '@/core/navigation';
import { hideToastAbout, showToast } from '@/core/toast';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Button } from '@/ui/button';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading } from '@/ui/loading';

import { backToChat } from '../back-to-chat';
import { CalendarLayer } from './calendar-layer';
import { DayPages, EntryCard } from './day-pages';
import { dayInRoute, partsOf, today } from './days';
import { DiaryBar } from './diary-bar';
import { UnlockPopup } from './unlock-popup';
import { useDiaryDay } from './use-diary-day';
import { useDiaryMonths } from './use-diary-months';

/** What a character wrote about one conversation, a day at a time. */
export function DiaryDetail() {
  const params = useRouteParams<'/diary-detail'>();
  const { convId = '', roleId, roleName = '', source } = params;
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const { markers, hasUnread, loadMonth } = useDiaryMonths(convId);
  // Reading a day takes its red dot away, so its month is read after it.
  const { entries, hasFailed, showDay, retry } = useDiaryDay(convId, loadMonth);
  // The day last pressed in the calendar, even if it is still locked; unlock reads from here which
  // day to pay for.
  const [selected, setSelected] = useState(today);
  const [showsCalendar, setShowsCalendar] = useState(false);
  // Kept apart from showsCalendar, because the question stands in front of the open calendar.
  const [asksToUnlock, setAsksToUnlock] = useState(false);
  const title = localize('diaryDetail.pageTitle.title', { MYCODE: roleName });

  // As an effect event this reads the current params without being a dependency, so the effect
  // below can run on mount alone and a later render does not report the click again.
  const open = useEffectEvent(() => {
    hideToastAbout(convId);
    if (source === 'outside') appEvents.emit('refresh_chat_history', { conv_id: convId, is_read: true });
    void triggerEvent('diary_click', { source, charactername: roleName, characterid: roleId });
    // A route with a missing or impossible date, such as 31 February, gives undefined and falls
    // back to today.
    void showDay(dayInRoute(params) ?? today());
  });
  useEffect(() => open(), []);

  const onDayPress = ({ date, type }: DiaryDayMarker) => {
    // Set before the check for a lock, since unlock works on the selected day.
    setSelected(date);
    if (type === 'locked') {
      void triggerEvent('diary_unclock_click');
      // Returns with the calendar still open and no entries asked for, so closing the question
      // leads back to the calendar.
      return setAsksToUnlock(true);
    }
    if (type === 'special') void triggerEvent('spdiary_click');
    setShowsCalendar(false);
    void showDay(date);
  };

  const unlock = async () => {
    void triggerEvent('diary_unclock_done');
    const { code } = await paidCall({
      call: () => unlockDiaryApi({ convId, ...partsOf(selected) }),
      balance: ({ remains }) => remains,
      failure: localize('diaryDetail.diaryLockedFaild'),
      // Reads the month again so that its markers can show the unlocked day. Any code except
      // no_reply counts as a reload, an error code from the service included.
      reload: async () => (await loadMonth(selected)) !== CODES.no_reply,
    });
    // Whoever gets more hearts finds the question again.
    if (code === CODES.no_message) return;
    // Every other outcome closes the question, but only code 0 goes on to the day; after a failure
    // the calendar stays in view.
    setAsksToUnlock(false);
    if (code !== 0) return;
    setShowsCalendar(false);
    // Not awaited, so the toast appears while the entries are still loading. When that load ends,
    // the month is read once more through the callback given to useDiaryDay.
    void showDay(selected);
    showToast({ type: 'success', text1: localize('diaryDetail.diaryUnlocked') });
  };

  const toChat = () => {
    void triggerEvent('diary_starttochat_click');
    // Someone who came from a toast or from outside may have some other page below, so going back
    // is not taken as a way to the chat. The same holds when there is nothing to go back to.
    const isChatBelow = source !== 'toast' && source !== 'outside' && router.canGoBack();
    if (isChatBelow) goBack();
    else backToChat(roleId, convId, roleName);
  };

  return (
    <>
      <View style={[styles.fill, showsCalendar && styles.hidden]}>
        <DiaryBar title={title} hasUnread={hasUnread} onCalendar={() => setShowsCalendar(true)} />
        <View style={[styles.page, { paddingBottom: bottom + 16 }]}>
          {entries ? (
            <DayPages entries={entries} roleName={roleName} />
          ) : (
            <EntryCard>
              {hasFailed ? <LoadFailed onRetry={retry} /> : <Loading visible bgConfig={styles.clear} />}
            </EntryCard>
          )}
          <Button title={localize('diaryDetail.button.label')} onPress={toChat} />
        </View>
      </View>
      {showsCalendar && (
        <CalendarLayer
          title={title}
          currentDate={selected}
          markers={markers}
          loadMonth={loadMonth}
          onMonthChange={(month) => void triggerEvent('diary_month_change', month)}
          onDayPress={onDayPress}
          onClose={() => setShowsCalendar(false)}
        />
      )}
      <UnlockPopup visible={asksToUnlock} onConfirm={unlock} onClose={() => setAsksToUnlock(false)} />
      <MsgLimitPopup />
    </>
  );
}

/**
 * The page is hidden by display and not unmounted, so the entries and their local state survive a
 * look at the calendar.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  page: { flex: 1, gap: 14, paddingHorizontal: 16, paddingTop: 8 },
  clear: { backgroundColor: 'transparent' },
});
