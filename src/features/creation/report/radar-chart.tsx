import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Line, Polygon } from 'react-native-svg';

import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import type { ReportMetric } from './metrics';
import {
  CARD_HEIGHT,
  cardPlace,
  CENTRE,
  OUTER,
  pointsToString,
  polarToXY,
  RADIUS,
  SIDE,
  valuePoints,
} from './radar';

/** Free above and below the radar, for the cards that stand there. */
const MARGIN = 65;

interface MapProps {
  metrics: readonly ReportMetric[];
  selected: number;
  onTabClick: (index: number) => void;
  /** Of the area. The cards stay inside it: on Android what sticks out of its parent may take no taps. */
  width: number;
}

/** The radar with a card at the end of each axis. */
export function MapComponent({ metrics, selected, onTabClick, width }: MapProps) {
  const corner = { left: (width - SIDE) / 2, top: MARGIN };
  return (
    <View style={{ alignSelf: 'center', width, height: SIDE + 2 * MARGIN }}>
      <View style={[styles.radar, corner]}>
        <RadarChart values={metrics.map(({ value }) => value)} />
      </View>
      {metrics.map((metric, index) => {
        const place = cardPlace(index, metrics.length, width);
        return (
          <MetricCard
            key={metric.key}
            metric={metric}
            highlight={index === selected}
            onPress={() => onTabClick(index)}
            place={{ ...place, left: corner.left + place.left, top: corner.top + place.top }}
          />
        );
      })}
    </View>
  );
}

const middle = { cx: CENTRE, cy: CENTRE };

function RadarChart({ values }: { values: readonly string[] }) {
  const { colors } = useTheme().theme;
  const face = useAppSelector((state) => state.user.user?.user_avatar_full);
  const ring = (distance: number) => values.map((_, axis) => polarToXY(distance, axis, values.length));
  const points = valuePoints(values);
  const guide = { stroke: colors.faint, strokeDasharray: '4 4', fill: 'none' };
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
  place: ViewStyle;
}

function MetricCard({ metric, highlight, onPress, place }: MetricCardProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  const localize = useLocalize();
  const ink = { color: highlight ? colors.brand : colors.text };
  const ground = highlight
    ? { borderColor: colors.brand, backgroundColor: colors.brandSoft }
    : { borderColor: colors.line, backgroundColor: colors.field };
  return (
    <Press aria-pressed={highlight} onPress={onPress} style={[styles.card, ground, place]}>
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

const styles = StyleSheet.create({
  radar: { position: 'absolute', width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  face: { position: 'absolute', width: RADIUS / 2, height: RADIUS / 2, borderRadius: RADIUS / 4 },
  card: {
    position: 'absolute',
    minHeight: CARD_HEIGHT,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
    justifyContent: 'center',
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
