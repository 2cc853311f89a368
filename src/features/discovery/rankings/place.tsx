/*
 * Holds the parts for the head of a ranking row: a column of fixed width and the medal, number or
 * change of rank that goes into it. The rows choose between medal and number by comparing a
 * position with `PODIUM`, and `Medal` then picks its colours by the rank as text. `PODIUM` and
 * `METALS` must therefore cover the same ranks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import type { CreatorRankEntry } from '@/core/api/creator-records';
import { Icon417, Icon418 } from '@/icons/icon-set';
import { PAINTS } from '@/icons/mascot';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

/** So many rows of a ranking wear a medal. */
export const PODIUM = 3;

/**
 * The keys are strings because creators bring their rank as text. If `PODIUM` rose to 4 without an
 * entry here, the row at rank 4 would show neither medal nor number.
 */
const METALS = new Map([
  ['1', { rim: '#E3A22B', face: '#FFD873', ink: '#6B4300', ribbon: PAINTS.rose }],
  ['2', { rim: '#A5AEC0', face: '#E2E7F0', ink: '#3D4759', ribbon: PAINTS.sky }],
  ['3', { rim: '#C0804F', face: '#F2C29B', ink: '#63340F', ribbon: PAINTS.violet }],
]);

/** The column at the head of a row. */
export const Place = ({ children }: { children: ReactNode }) => <View style={styles.place}>{children}</View>;

export function PlaceNumber({ rank }: { rank?: string | number }) {
  const { theme } = useTheme();
  return <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color6]}>{rank}</Font>;
}

/** Gold, silver or bronze; nothing for any other rank. */
export function Medal({ rank = '' }: { rank?: string }) {
  const { theme } = useTheme();
  const metal = METALS.get(rank);
  if (!metal) return null;
  return (
    <View testID="medal">
      <Svg width={36} height={48} viewBox="0 0 36 48">
        <Path d="M9 28l-4 17 7-3 4 5 3-16z" fill={metal.ribbon} />
        <Path d="M27 28l4 17-7-3-4 5-3-16z" fill={metal.ribbon} opacity={0.8} />
        <Circle cx={18} cy={19} r={16} fill={metal.rim} />
        <Circle cx={18} cy={19} r={12.5} fill={metal.face} />
        <Path
          d="M8.5 17a10 10 0 0 1 6-7.3"
          stroke="#fff"
          strokeWidth={1.8}
          strokeLinecap="round"
          fill="none"
        />
      </Svg>
      <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.numeral, { color: metal.ink }]}>
        {rank}
      </Font>
    </View>
  );
}

/** How a creator moved since the last count. */
export function RankChange({ rank_change_type: type, rank_change }: CreatorRankEntry) {
  // Takes a whole creator entry, so a row can spread its creator into it. A rise and a new entry
  // share the stronger colour. A missing or unknown type draws nothing; 'up' with a `rank_change`
  // of 3 draws the upward arrow and a 3.
  const { theme } = useTheme();
  const { color } = type === 'up' || type === 'new' ? theme.fontColor.color1 : theme.fontColor.color6;
  if (type === 'new') return <Font style={{ color }}>New</Font>;
  if (type === 'unchanged') return <Font style={{ color }}>-</Font>;
  if (type !== 'up' && type !== 'down') return null;
  const Arrow = type === 'up' ? Icon417 : Icon418;
  return (
    <View testID={`rank-${type}`} style={styles.change}>
      <Arrow width={16} height={16} color={color} />
      <Font style={{ color }}>{rank_change}</Font>
    </View>
  );
}

/**
 * The numeral lies over the drawing and is centred on the disc: 7 from the top plus half of its
 * line height of 24 gives 19, the `cy` of the circles, and half of the width of 36 gives their
 * `cx` of 18.
 */
const styles = StyleSheet.create({
  place: { width: 36, alignItems: 'center' },
  numeral: { position: 'absolute', top: 7, width: 36, lineHeight: 24, textAlign: 'center' },
  change: { flexDirection: 'row', alignItems: 'center' },
});
