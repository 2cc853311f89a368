/*
 * Draws the top bar of the diary and keeps two states: whether the rules are open, and whether the
 * calendar still counts as new. A press on the title opens the rules right here, while the
 * calendar button only tells the owner through onCalendar, after the delayed press has run. The
 * red dot has two independent causes, the stored flag and unread days, and either is enough to
 * show it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { DIARY_NEW_VERSION_DETAIL_KEY } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { Icon390 } from '@/icons/icon-set';
import { HelpIcon } from '@/icons/ui-icons';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { DiaryRulesPopup } from './guide-popups';

const CALENDAR_DELAY_MS = 200;

interface DiaryBarProps {
  title: string;
  /**
   * Can keep the dot lit after the calendar has lost its novelty.
   */
  hasUnread: boolean;
  onCalendar: () => void;
}

/** The diary's top bar: the title leads to the rules, the button beside it to the calendar. */
export function DiaryBar({ title, hasUnread, onCalendar }: DiaryBarProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [showsRules, setShowsRules] = useState(false);
  // Storage is read through an initial function, so not again at each render; a change to the key
  // elsewhere does not reach a mounted bar.
  const [isCalendarNew, setCalendarNew] = useState(() => !storage.get(DIARY_NEW_VERSION_DETAIL_KEY));
  const openCalendar = useDelayedPress(() => {
    void triggerEvent('diary_calendar_click', { source: 'select' });
    // The stored mark keeps the dot away on later mounts, and the state below takes it away in
    // this one; neither does the other's work.
    storage.set(DIARY_NEW_VERSION_DETAIL_KEY, 'Y');
    setCalendarNew(false);
    onCalendar();
  }, CALENDAR_DELAY_MS);

  return (
    <>
      <Navigation
        bottomLine={false}
        navigationStyle={theme.background.background37}
        center={
          <Press onPress={() => setShowsRules(true)} style={styles.title}>
            <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.name]}>
              {title}
            </Font>
            <HelpIcon width={14} height={14} color={theme.colors.muted} />
          </Press>
        }
        right={
          <IconButton label={localize('common.spoken.calendar')} onPress={openCalendar} style={styles.side}>
            <Icon390 width={24} height={24} color={theme.colors.brand} />
            {(isCalendarNew || hasUnread) && <RedDot dotStyle={styles.dot} />}
          </IconButton>
        }
      />
      <DiaryRulesPopup visible={showsRules} onClose={() => setShowsRules(false)} />
    </>
  );
}

/**
 * Both the title row and its text may shrink, so a long title is cut to one line and leaves room
 * for the help icon.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  side: { marginRight: 6 },
  dot: { top: 8, right: 7 },
});
