/*
 * Draws the card of a paid plan: its name, a progress bar and a line of text with an optional time
 * badge. `LOOKS` is both the colour table and the list of known plans, since `Plan` and `isPlan`
 * are derived from its keys. A caller checks the raw status with `isPlan` first and passes the
 * narrowed value in; progress, text and time come from the user in the store.
 */
import { StyleSheet, View } from 'react-native';

import { Icon91 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The same in both themes: the colours tell the plan. The pale time line needs a dark plate to be read. */
const LOOKS = {
  ultra: {
    ground: '#EFDFBE',
    name: '#5D3B08',
    accent: '#D3A561',
    time: '#D3A561',
    plate: '#5D3B08',
    watermark: '#EFDFBE',
  },
  pro: {
    ground: '#F9E4F9',
    name: '#5E5E5E',
    accent: '#F0849D',
    time: '#FFFFFF',
    plate: '#C43F68',
    watermark: '#F0849D',
  },
  standard: {
    ground: '#CEE3F8',
    name: '#5E5E5E',
    accent: '#1285C6',
    time: '#FFFFFF',
    plate: '#0E6FA6',
    watermark: '#1285C6',
  },
};

/**
 * Follows the table: a new entry in `LOOKS` is accepted by `isPlan` and drawn by the card with no
 * further change.
 */
type Plan = keyof typeof LOOKS;

/**
 * A missing status counts as no plan. `Object.hasOwn` looks at the table's own keys only, so an
 * inherited name such as "toString" does not pass, as it would with `in`.
 */
export const isPlan = (status = ''): status is Plan => Object.hasOwn(LOOKS, status);

export function PlanCard({ plan, onPress }: { plan: Plan; onPress: () => void }) {
  const { theme } = useTheme();
  const user = useAppSelector((state) => state.user.user);
  const look = LOOKS[plan];
  // Keeps the bar's width between 0% and 100%, whatever the record holds: "45" gives 45, 130 gives
  // 100 and -5 gives 0. A missing or unreadable value becomes NaN, which `|| 0` turns into 0
  // before the limits apply.
  const filled = Math.min(Math.max(Number(user?.percentage) || 0, 0), 100);
  // Capitalizes each word on display, so the key `pro` reads "Pro" while the value itself stays
  // lower case.
  const word = [theme.fontWeight.semibold, styles.word];
  return (
    <Press testID="plan-card" onPress={onPress} style={[styles.card, { backgroundColor: look.ground }]}>
      <Font aria-hidden style={[theme.fontWeight.semibold, styles.watermark, { color: look.watermark }]}>
        V
      </Font>
      <View style={styles.row}>
        <Font style={[word, theme.font.font16, { color: look.name }]}>Kivotalk</Font>
        <Font style={[word, styles.badge, { backgroundColor: look.accent }]}>{plan}</Font>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${filled}%`, backgroundColor: look.accent }]} />
      </View>
      <View style={styles.row}>
        {plan !== 'ultra' && <Icon91 width={14} height={14} color={look.accent} />}
        <Font numberOfLines={1} style={[word, styles.text, { color: look.accent }]}>
          {user?.text}
        </Font>
        {!!user?.time && (
          <Font style={[word, styles.badge, { color: look.time, backgroundColor: look.plate }]}>
            {user.time}
          </Font>
        )}
      </View>
    </Press>
  );
}

/**
 * The card's `overflow: 'hidden'` crops the huge watermark letter, which hangs out at the right
 * and bottom. The track has no height of its own: it gets 4 from `fill`, even at a width of 0%.
 * The white in `badge` is a default that the time badge overrides with its own colour.
 */
const styles = StyleSheet.create({
  card: {
    height: 110,
    paddingHorizontal: 16,
    borderRadius: 16,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  watermark: { position: 'absolute', right: -75, bottom: -140, fontSize: 500, lineHeight: 500, opacity: 0.3 },
  row: { minHeight: 18, flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { textTransform: 'capitalize' },
  badge: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10, overflow: 'hidden', color: '#fff' },
  track: { marginTop: 30, marginBottom: 10, borderRadius: 2, backgroundColor: '#F1F2F2' },
  fill: { height: 4, borderRadius: 2 },
  text: { flex: 1 },
});
