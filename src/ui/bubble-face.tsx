/*
 * Draws a speech bubble with a face in the theme's colours. The keys of `FACES` are the moods that
 * `BubbleFace` accepts, so a new entry there widens its `mood` prop.
 */
import Svg, { Ellipse, Path } from 'react-native-svg';

import { useTheme } from '@/theme/theme-provider';

/** The speech bubble that waits, sleeps and is sorry with the user, on a grid of 100. */
export const BUBBLE =
  'M50 30c15 0 25 9 25 21s-10 21-25 21c-3 0-6-.4-8.5-1.2L32 76c-1.5.7-3-.6-2.6-2.2l1.8-7.3C27.5 62.6 25 57.2 25 51c0-12 10-21 25-21z';

/**
 * Each path holds two eyes, then the mouth. The sad eyes are strokes only 0.5 long, which the
 * round line caps swell into dots.
 */
const FACES = {
  asleep: 'M36 50q4 4 8 0M56 50q4 4 8 0M47.5 59h5',
  sad: 'M40 49v.5M60 49v.5M46 60q4-4 8 0',
};

/** Stands in an empty or failed page. */
export function BubbleFace({ size, mood }: { size: number; mood: keyof typeof FACES }) {
  const { theme } = useTheme();
  const { strong, soft, muted } = theme.colors;
  // Later shapes cover earlier ones, so the shadow comes first and the face after the bubble.
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      <Ellipse cx={50} cy={84} rx={20} ry={3.5} fill={soft} />
      <Path d={BUBBLE} fill={strong} />
      <Path
        d={FACES[mood]}
        stroke={muted}
        strokeWidth={mood === 'sad' ? 3 : 2.6}
        strokeLinecap="round"
        fill="none"
      />
      {mood === 'asleep' && (
        <Path
          d="M72 33h6l-6 7h6M82 21h4.5l-4.5 5.5h4.5"
          stroke={muted}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      )}
    </Svg>
  );
}
