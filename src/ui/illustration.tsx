/*
 * Looks up a scene by name and draws its layers as SVG paths in array order, later ones over
 * earlier ones. Layers name paints, not colours, so one drawing serves each theme.
 */
import Svg, { Path } from 'react-native-svg';

import { PAINTS, type Drawing, type Paint } from '@/icons/mascot';
import { scenes, type SceneName } from '@/icons/scenes';
import { useTheme } from '@/theme/theme-provider';

/** A small scene for an empty, failed or closed page, in the colours of the theme. */
export function Illustration({ name, size = 140 }: { name: SceneName; size?: number }) {
  const { colors } = useTheme().theme;
  // The three theme colours come after the spread, so they win over entries of the same name in
  // `PAINTS`.
  const paints: Record<Paint, string> = {
    ...PAINTS,
    ground: colors.soft,
    shade: colors.strong,
    cord: colors.brand,
  };
  // A layer without a fill needs an explicit 'none', since SVG otherwise fills a path with black.
  const layers: Drawing = scenes[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 140 140">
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
