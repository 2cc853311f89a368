import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { useTheme } from '@/theme/theme-provider';

/** Picture, then name and text; each pulses a little later than the one above it. */
const SHAPES = [
  { width: '100%', aspectRatio: 0.94 },
  { width: '70%', height: 16 },
  { width: '45%', height: 12 },
  { width: '90%', height: 12 },
  { width: '80%', height: 12 },
] as const;

/** Stands where a card will be. */
export function CardSkeleton() {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, theme.background.background53]}>
      {SHAPES.map((shape, index) => (
        <Animated.View
          key={index}
          style={[
            styles.shape,
            theme.background.background5,
            shape,
            pulse.shape,
            { animationDelay: `${index * 200}ms` },
          ]}
        />
      ))}
    </View>
  );
}

/** What a grid shows before its first page came. */
export const CardSkeletons = () => (
  <View accessibilityRole="progressbar" aria-busy style={styles.grid}>
    {[0, 1, 2, 3].map((place) => (
      <CardSkeleton key={place} />
    ))}
  </View>
);

const pulse = css.create({
  shape: {
    animationName: { '0%': { opacity: 0.3 }, '100%': { opacity: 1 } },
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  },
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 6, padding: 3 },
  card: { width: '49.2%', padding: 10, gap: 10, borderRadius: 8 },
  shape: { borderRadius: 4 },
});
