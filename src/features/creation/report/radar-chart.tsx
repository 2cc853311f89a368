/*
 * Draws the report's metrics as a radar with the user's avatar in the middle and a pressable card
 * at the end of each axis. MapComponent builds the cards, places them around the chart and hands
 * only the percentages to RadarChart. The selection belongs to the caller, who learns of a press
 * through onTabClick. The styles derive their gaps from the same geometry that draws the axes, so
 * a change of the radar's size moves the cards along.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Polygon } from 'react-native-svg';

import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import type { ReportMetric } from './metrics';
import { CENTRE, OUTER, pointsToString, polarToXY, RADIUS, SIDE, valuePoints } from './radar';

/**
 * The height is a minimum and the width a maximum: long texts make a card taller, and a narrow
 * screen makes it narrower.
 */
const CARD = { width: 104, height: 46 };
/** Between the end of an axis and its card. */
const CARD_GAP = 10;
/**
 * Where the first two of six axes end, in the coordinates of the drawing. The figure is
 * symmetrical, so these two are enough to place all the cards.
 */
const TOP_END = polarToXY(OUTER, 0, 6);
const UPPER_RIGHT_END = polarToXY(OUTER, 1, 6);

interface MapProps {
  /** Six, clockwise from the top. */
  metrics: readonly ReportMetric[];
  /**
   * An index into metrics, so it counts clockwise from the top as well.
   */
  selected: number;
  onTabClick: (index: number) => void;
}

/** The radar with a card at the end of each axis. The cards are in the flow, so long texts push them apart. */
export function MapComponent({ metrics, selected, onTabClick }: MapProps) {
  // Names the cards by place. In the order of metricsOf, favorites comes on top, follower and
  // chats on the right going down, users at the bottom, then chars and views on the left going up.
  const [top, upperRight, lowerRight, bottom, lowerLeft, upperLeft] = metrics.map((metric, index) => (
    <MetricCard
      key={metric.key}
      metric={metric}
      highlight={index === selected}
      onPress={() => onTabClick(index)}
    />
  ));
  // A column runs downwards while the metrics climb on the left, so upperLeft is put before
  // lowerLeft there.
  return (
    <View style={styles.map}>
      {top}
      <View style={styles.row}>
        <View style={styles.side}>{[upperLeft, lowerLeft]}</View>
        <View style={styles.radar}>
          <RadarChart values={metrics.map(({ value }) => value)} />
        </View>
        <View style={styles.side}>{[upperRight, lowerRight]}</View>
      </View>
      {bottom}
    </View>
  );
}

const middle = { cx: CENTRE, cy: CENTRE };

function RadarChart({ values }: { values: readonly string[] }) {
  const { colors } = useTheme().theme;
  const face = useAppSelector((state) => state.user.user?.user_avatar_full);
  // Gives one point for each axis at the same distance from the centre. Only the number of values
  // counts here, not what they are.
  const ring = (distance: number) => values.map((_, axis) => polarToXY(distance, axis, values.length));
  const points = valuePoints(values);
  // The inner circle names its own fill after spreading this, so it overrides the 'none'.
  const guide = { stroke: colors.faint, strokeDasharray: '4 4', fill: 'none' };
  // Later shapes are painted over earlier ones, so the dots of the values come last and stay
  // visible on the polygon. The avatar lies above the whole drawing and is RADIUS / 2 wide, so it
  // hides the middle out to a quarter of RADIUS.
  return (
    <>
      <Svg width={SIDE} height={SIDE}>
        <Circle {...middle} r={RADIUS / 2} {...guide} fill={colors.brandSoft} fillOpacity={0.6} />
        <Circle {...middle} r={0.75 * RADIUS} {...guide} />
        <Circle {...middle} r={OUTER} {...guide} />
        {ring(OUTER).map(({ x, y }, axis) => (
          <Line key={axis} x1={CENTRE} y1={CENTRE} x2={x} y2={y} {...guide} />
        ))}
        <Polygon points={pointsToString(points)} fill="rgba(240,132,157,0.35)" />
        {ring(RADIUS / 2).map(({ x, y }, axis) => (
          <Circle key={axis} cx={x} cy={y} r={3} fill={colors.brandSoft} stroke={colors.faint} />
        ))}
        {points.map(({ x, y }, axis) => (
          <Circle key={axis} cx={x} cy={y} r={4} fill={colors.brand} stroke={colors.card} />
        ))}
      </Svg>
      <Avatar source={{ uri: fillAvatar(face) }} style={styles.face} />
    </>
  );
}

interface MetricCardProps {
  metric: ReportMetric;
  highlight: boolean;
  onPress: () => void;
}

function MetricCard({ metric, highlight, onPress }: MetricCardProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  const localize = useLocalize();
  const ink = { color: highlight ? colors.brand : colors.text };
  // The border is there in both states and only its colour changes, so selecting a card does not
  // shift the layout.
  const ground = highlight
    ? { borderColor: colors.brand, backgroundColor: colors.brandSoft }
    : { borderColor: colors.line, backgroundColor: colors.field };
  return (
    <Press aria-pressed={highlight} onPress={onPress} style={[styles.card, ground]}>
      <View style={styles.line}>
        <Font style={ink}>{localize(`creatorPoster.${metric.key}.label`)}</Font>
        <Font style={[theme.fontWeight.semibold, ink]}>{metric.delta}</Font>
      </View>
      <Font style={[theme.font.font10, theme.fontColor.color6]}>
        {localize('creatorPoster.overRate', { rate: metric.value })}
      </Font>
    </Press>
  );
}

/**
 * The drawing has empty margins around the axis ends, and the gaps take them off again. If the top
 * axis ended at y = 18, the map's gap would be 10 - 18 = -8, leaving the card 10 above that end.
 * The side gap is the distance between the two right ends less one card height, which centres
 * cards of minimum height on them. The radar's negative side margins let it overlap the side
 * cards, so it takes no touches itself and leaves them to the cards.
 */
const styles = StyleSheet.create({
  // Reaches into the padding of the card around it, but not beyond: on Android that part would take no taps.
  map: { marginHorizontal: -8, paddingVertical: 15, alignItems: 'center', gap: CARD_GAP - TOP_END.y },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: { flex: 1, maxWidth: CARD.width, gap: 2 * (CENTRE - UPPER_RIGHT_END.y) - CARD.height },
  radar: {
    marginHorizontal: UPPER_RIGHT_END.x + CARD_GAP - SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  face: { position: 'absolute', width: RADIUS / 2, height: RADIUS / 2, borderRadius: RADIUS / 4 },
  card: {
    width: CARD.width,
    maxWidth: '100%',
    minHeight: CARD.height,
    paddingVertical: 3,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
    justifyContent: 'center',
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 4 },
});
