/*
 * Paints the tinted sky that the forum's home and options screens lie on, and supplies the bar
 * settings that let it show. The colours come from the current theme, so the picture changes with
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { useTheme } from '@/theme/theme-provider';

/**
 * Two four-pointed stars, each a closed outline of relative steps. The first runs from its top at
 * 96,22 through 104,30 and 96,38 to 88,30, so its centre is 96,30.
 */
const STARS = 'M96 22l2 6 6 2-6 2-2 6-2-6-6-2 6-2zM246 112l3 8 8 3-8 3-3 8-3-8-8-3 8-3z';

/** For the top bar, so that the backdrop shows through. */
export const CLEAR_BAR = { bottomLine: false, navigationStyle: { backgroundColor: 'transparent' } };

/** A rosy sky with a ringed planet, behind the forum's lists. */
export function ForumBackdrop() {
  const { brand, brandSoft, page } = useTheme().theme.colors;
  return (
    <LinearGradient pointerEvents="none" colors={[brandSoft, page]} style={styles.sky}>
      <Svg width="100%" height={200} viewBox="0 0 390 200" preserveAspectRatio="xMaxYMin slice">
        <Circle cx={330} cy={70} r={52} fill={brand} opacity={0.06} />
        <Ellipse
          cx={330}
          cy={70}
          rx={92}
          ry={20}
          transform="rotate(-18 330 70)"
          fill="none"
          stroke={brand}
          strokeWidth={5}
          opacity={0.07}
        />
        <Circle cx={24} cy={150} r={30} fill={brand} opacity={0.05} />
        <Path d={STARS} fill={brand} opacity={0.14} />
      </Svg>
    </LinearGradient>
  );
}

/**
 * Absolute, so it takes no room in the layout; the gradient has reached the page colour at its
 * lower edge.
 */
const styles = StyleSheet.create({ sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 420 } });
