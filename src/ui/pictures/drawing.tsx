/*
 * Turns a list of vector layers into one square SVG, looking up each layer's named paint in a
 * table that mixes fixed and theme colours.
 */
import Svg, { Path } from 'react-native-svg';

import { PAINTS, type Drawing as Layers, type Paint } from '@/icons/mascot';
import { useTheme } from '@/theme/theme-provider';

/** Draws the layers of a scene or a sticker in the colours of the theme. */
export function Drawing({ layers, grid, size }: { layers: Layers; grid: number; size: number }) {
  const { colors } = useTheme().theme;
  // The theme entries must come after the spread, or entries of the same name in `PAINTS` would
  // win.
  const paints: Record<Paint, string> = {
    ...PAINTS,
    ground: colors.soft,
    shade: colors.strong,
    cord: colors.brand,
  };
  // The view box scales paths and strokes together: a grid of 140 at size 70 halves both. Later
  // layers paint over earlier ones.
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${grid} ${grid}`}>
      {layers.map(({ d, fill, stroke, line, dashed, opacity, transform }, index) => (
        <Path
          key={index}
          d={d}
          fill={fill ? paints[fill] : 'none'}
          stroke={stroke && paints[stroke]}
          strokeWidth={line}
          strokeDasharray={dashed ? '5 6' : undefined}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={opacity}
          transform={transform}
        />
      ))}
    </Svg>
  );
}
