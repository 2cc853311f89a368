import Svg, { Path } from 'react-native-svg';

import { scenes, type Layer, type Paint, type SceneName } from '@/icons/scenes';
import { useTheme } from '@/theme/theme-provider';

/** A small scene for an empty, failed or closed page, in the colours of the theme. */
export function Illustration({ name, size = 140 }: { name: SceneName; size?: number }) {
  const { theme } = useTheme();
  const { soft, strong, card, muted, brandFill, brandSoft, cool } = theme.colors;
  const paints: Record<Paint, string> = {
    ground: soft,
    body: strong,
    paper: card,
    ink: muted,
    rose: brandFill,
    blush: brandSoft,
    gold: '#F2B84B',
    sky: cool,
  };
  const layers: readonly Layer[] = scenes[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 140 140" fill="none">
      {layers.map(({ d, fill, stroke, line, opacity }, index) => (
        <Path
          key={index}
          d={d}
          fill={fill ? paints[fill] : 'none'}
          stroke={stroke && paints[stroke]}
          strokeWidth={line}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={opacity}
        />
      ))}
    </Svg>
  );
}
