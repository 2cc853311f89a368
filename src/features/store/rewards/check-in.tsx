/*
 * Shows a week of daily check-ins as a row of seven cells and lets the user claim the one that is
 * due. Statuses live in the Redux store: `fetchProgress` fills them at mount, and `checkProgress`
 * replaces them after a successful claim, which redraws the row. The row measures its own width
 * and passes a scale down, so that text and marks grow with the cells.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { BUTTON_STATUS } from '@/core/codes';
import { Icon92, Icon93, Icon94 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { checkProgress, fetchProgress, LAST_DAY } from './check-in-progress';

const GAP = 8;
/** The size of a cell for which its contents are drawn. */
const CELL = 44;
/**
 * Has to stay one more than `LAST_DAY`, which is a position counted from 0.
 */
const DAYS = 7;

/**
 * Only the text on the cell. The claim itself sends a task type, which `checkProgress` picks by
 * the same test for the last day.
 */
const amountOf = (index: number) => (index === LAST_DAY ? '100' : '50');

/** The seven days of a run. `onChange` follows every claim, whatever became of it. */
export function CheckIn({ onChange }: { onChange: () => void }) {
  const statuses = useAppSelector(({ daily }) => daily.dailyTasks);
  // Stays 1 until the first layout. A row 356 wide gives (356 - 6 * 8) / 7 / 44 = 1, and one 664
  // wide gives 2. A width of 0 is skipped, as it would make the scale negative.
  const [scale, setScale] = useState(1);
  const [busy, run] = useBusy();
  // Makes no request if the store already holds this user's statuses for today.
  useEffect(() => void fetchProgress(), []);

  // `busy` disables all the cells, not just the pressed one, until the claim and its follow-up
  // calls are over. `onChange` comes last, when a successful claim has already stored its statuses
  // and balance.
  const claim = (index: number) =>
    run(async () => {
      void triggerEvent('loginmsg_click');
      await checkProgress(index);
      onChange();
    });

  return (
    <View
      style={styles.row}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width) setScale((layout.width - (DAYS - 1) * GAP) / DAYS / CELL);
      }}
    >
      {!statuses.length && <CheckInPlaceholder scale={scale} />}
      {statuses.map((status, index) => (
        <Day key={index} index={index} status={status} scale={scale} busy={busy} onClaim={claim} />
      ))}
    </View>
  );
}

/**
 * Stands in while no statuses are loaded, with cells of the same shape, so the row has its full
 * height from the start.
 */
function CheckInPlaceholder({ scale }: { scale: number }) {
  const { theme } = useTheme();
  return Array.from({ length: DAYS }, (_, index) => (
    <View key={index} style={[styles.cell, theme.background.background1]}>
      <Font style={{ fontSize: 14 * scale }}>{amountOf(index)}</Font>
    </View>
  ));
}

interface DayProps {
  index: number;
  status: string;
  scale: number;
  busy: boolean;
  onClaim: (index: number) => void;
}

function Day({ index, status, scale, busy, onClaim }: DayProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  // A status that is neither due nor done shows the plain amount and cannot be pressed.
  const isDue = status === BUTTON_STATUS.check;
  const isDone = status === BUTTON_STATUS.done;
  const isLast = index === LAST_DAY;
  // The last day, when due, reads "+100" and is spoken as "7/7: +100"; a first day already claimed
  // is spoken as "1/7: ✓".
  const label = `${isDue ? '+' : ''}${amountOf(index)}`;
  const Sparkle = isDue ? Icon93 : Icon94;
  // The dot and the sparkle have fixed sizes, so they are scaled by a transform; text and tick get
  // scaled sizes instead.
  const scaled = { transform: [{ scale }] };
  return (
    <Press
      accessibilityLabel={`${index + 1}/${DAYS}: ${isDone ? '✓' : label}`}
      disabled={!isDue || busy}
      onPress={() => onClaim(index)}
      style={[styles.cell, { backgroundColor: colors.card, borderColor: isDue ? colors.brand : colors.card }]}
    >
      {isDone ? (
        <Icon92 width={14 * scale} height={11 * scale} color={colors.text} />
      ) : (
        <Font
          style={[
            (isDue || isLast) && theme.fontWeight.semibold,
            { fontSize: 14 * scale, color: isDue ? colors.brand : colors.text },
          ]}
        >
          {label}
        </Font>
      )}
      {isDue && !isLast && <RedDot dotStyle={[styles.dot, scaled]} />}
      {isLast && (
        <View style={[styles.sparkle, scaled]}>
          <Sparkle width={15} height={15} color="#F0849D" />
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, marginTop: 10 },
  cell: {
    flex: 1,
    aspectRatio: 1,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { top: -2, right: -2 },
  sparkle: { position: 'absolute', top: -6, right: -6 },
});
