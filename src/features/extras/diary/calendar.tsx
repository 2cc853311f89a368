/*
 * Draws one month as a grid of days and lets the user step to the months beside it. The date in
 * `shown` drives everything: changing it redraws the grid, asks the caller to load that month, and
 * keeps a spinner in the header until the reply is in. The markers are not kept here but come in
 * as a prop, so a loaded month appears once the caller passes its markers down. A pressed day is
 * reported with its marker.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { DiaryDayMarker } from '@/core/api/diary';
import { failureText, sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon392, Icon393, Icon394 } from '@/icons/icon-set';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { dayLook } from './day-look';
import { judgeDateRange, monthOf, partsOf, stepMonth, weeksOf, type MonthStep } from './days';
import { Paper } from './paper';
import type { MarkersByMonth } from './use-diary-months';

// English in every language, like the dates that the service writes above the entries.
const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);
/**
 * Column heads from left to right; their order has to agree with the places that `weeksOf` gives
 * the days.
 */
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

interface CalendarProps {
  /** A day of the month to open at. */
  currentDate: string;
  /**
   * Looked up under the key that `monthOf` makes from the shown date, so the caller must file the
   * markers under the same key.
   */
  markers: MarkersByMonth;
  /** Asked for the month that it opens at, and for each one moved to. Gives the reply's code. */
  loadMonth: (date: string) => Promise<number>;
  /**
   * Called for steps with the arrows only, not for the month that the calendar opens at.
   */
  onMonthChange: (month: MonthStep) => void;
  /**
   * Gets the marker and not just the date. Locked days are reported too, so the caller has to tell
   * the types apart.
   */
  onDayPress: (marker: DiaryDayMarker) => void;
}

export function CalendarComponent({
  currentDate,
  markers,
  loadMonth,
  onMonthChange,
  onDayPress,
}: CalendarProps) {
  const { theme } = useTheme();
  // The prop gives the starting month only; a later change of it does not move the calendar.
  const [shown, setShown] = useState(currentDate);
  // The date whose load came back last. The header shows its spinner while this differs from
  // `shown`, so moving on brings the spinner back without a separate flag to reset.
  const [settled, setSettled] = useState('');
  // Undefined while the month has no markers. The grid is drawn all the same, with plain days that
  // cannot be pressed.
  const days = markers[monthOf(shown)];

  // Keeps the caller's function out of the dependencies. A new function at each render would
  // otherwise load the month again each time.
  const load = useEffectEvent(loadMonth);
  useEffect(() => {
    // Belongs to this one run of the effect. If the user goes from March to April before March has
    // answered, the cleanup clears March's flag, and its late reply neither stops April's spinner
    // nor shows an error for a month that is gone.
    let isShown = true;
    void load(shown).then((code) => {
      if (!isShown) return;
      setSettled(shown);
      if (code !== 0) sayError(failureText(code));
    });
    // `void` makes the cleanup return nothing, where the bare assignment would give back false.
    return () => void (isShown = false);
  }, [shown]);

  const move = (by: number) => {
    // Steps from the month on display, with -1 for the one before and 1 for the one after. The
    // resulting date becomes the new `shown`, which sets off the load above; the caller gets the
    // whole step.
    const month = stepMonth(shown, by);
    setShown(month.dateString);
    onMonthChange(month);
  };

  return (
    <Paper style={styles.card}>
      <HeartRow />
      <CustomHeader
        date={shown}
        isLoading={settled !== shown}
        onPrev={() => move(-1)}
        onNext={() => move(1)}
      />
      <View style={styles.grid}>
        <View style={styles.week}>
          {WEEKDAYS.map((name) => (
            <Font key={name} style={[theme.font.font14, styles.weekday]}>
              {name}
            </Font>
          ))}
        </View>
        {weeksOf(shown).map((week, row) => (
          <View key={row} style={[styles.week, styles.days]}>
            {week.map((date, column) =>
              date ? (
                <CustomDay
                  key={date}
                  date={date}
                  marker={days?.find((day) => day.date === date)}
                  onPress={onDayPress}
                />
              ) : (
                <View key={column} style={styles.place} />
              ),
            )}
          </View>
        ))}
      </View>
      <HeartRow />
    </Paper>
  );
}

function HeartRow() {
  const { theme } = useTheme();
  return (
    <View style={styles.hearts}>
      {Array.from({ length: 10 }, (_, index) => (
        <Icon394 key={index} width={14} height={14} color={theme.colors.brandSoft} />
      ))}
    </View>
  );
}

interface HeaderProps {
  date: string;
  isLoading: boolean;
  onPrev: () => void;
  onNext: () => void;
}

function CustomHeader({ date, isLoading, onPrev, onNext }: HeaderProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The month's name takes a tenth of the window's width as its font size, up to 38: a window 360
  // wide gives 36, one 400 wide stays at 38.
  const { width } = useWindowSize();
  // Months count from 1 here and the names from 0, so month 9 reads index 8, "September".
  const { year, month } = partsOf(date);
  const arrow = {
    width: 34,
    height: 34,
    color: theme.fontColor.color32.color,
    color2: theme.fontColor.color31.color,
  };
  return (
    <View style={styles.header}>
      <View style={styles.names}>
        <View style={styles.year}>
          <Font style={[theme.font.font16, theme.fontColor.color30]}>{year}</Font>
          {isLoading && <ActivityIndicator size={16} color={theme.colors.brand} />}
        </View>
        <Font
          accessibilityRole="header"
          // On a narrow phone "September" would not fit beside the arrows.
          style={[
            theme.fontWeight.semibold,
            theme.fontColor.color1,
            styles.month,
            { fontSize: Math.min(38, width / 10) },
          ]}
        >
          {MONTHS[month - 1]}
        </Font>
      </View>
      <IconButton label={localize('common.spoken.previous')} onPress={onPrev}>
        <Icon393 {...arrow} />
      </IconButton>
      <IconButton label={localize('common.spoken.next')} onPress={onNext}>
        <Icon392 {...arrow} />
      </IconButton>
    </View>
  );
}

interface DayProps {
  date: string;
  /**
   * Undefined for a day that the loaded markers do not mention; such a day shows its number and is
   * disabled.
   */
  marker: DiaryDayMarker | undefined;
  onPress: (marker: DiaryDayMarker) => void;
}

function CustomDay({ date, marker, onPress }: DayProps) {
  const { theme } = useTheme();
  // The look depends on where the date lies relative to today as well as on the marker's type.
  // `Icon` may be missing, and then the number stands alone.
  const { Icon, tint, ink, isBold } = dayLook(judgeDateRange(date), marker?.type, theme);
  return (
    <Press
      testID={`day-${marker?.type ?? 'none'}`}
      accessibilityLabel={date}
      disabled={!marker || marker.type === 'not_unlockable'}
      onPress={() => marker && onPress(marker)}
      style={styles.place}
    >
      <View style={styles.cell}>
        {Icon && (
          <View style={styles.icon}>
            <Icon width={40} height={40} color={tint} />
          </View>
        )}
        <Font style={[theme.font.font16, ink, isBold && theme.fontWeight.semibold]}>{partsOf(date).day}</Font>
        {marker?.show_red_dot && <View testID="red-dot" style={styles.dot} />}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 500, paddingVertical: 18, paddingHorizontal: 12, gap: 14 },
  hearts: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  header: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 8 },
  names: { flex: 1 },
  year: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  month: { lineHeight: 48, letterSpacing: -1 },
  grid: { flexGrow: 1, marginTop: 8 },
  week: { flexDirection: 'row' },
  days: { flexGrow: 1, minHeight: 52 },
  weekday: { flex: 1, lineHeight: 36, textAlign: 'center' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cell: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', top: 0, left: 0 },
  dot: {
    position: 'absolute',
    top: -2,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: '#f00',
  },
});
