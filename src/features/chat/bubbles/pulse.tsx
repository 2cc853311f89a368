import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export const PINK = '#F0849D';
const FIVE = [0, 1, 2, 3, 4];

interface PulseProps {
  /** Part of every repetition, so neighbours with different waits drift apart. */
  wait?: number;
  /** Of the rise, and again of the fall. */
  duration: number;
  /** Opacity and height at rest; both rise to 1. */
  faintest: number;
  lowest?: number;
  style: StyleProp<ViewStyle>;
}

/** A shape that swells and fades for as long as it is drawn. */
export function Pulse({ wait = 0, duration, faintest, lowest = 1, style }: PulseProps) {
  const swell = useSharedValue(0);
  useEffect(() => {
    const rise = withDelay(wait, withTiming(1, { duration }));
    swell.set(withRepeat(withSequence(rise, withTiming(0, { duration })), -1));
    return () => cancelAnimation(swell);
  }, [swell, wait, duration]);
  const look = useAnimatedStyle(() => ({
    opacity: faintest + (1 - faintest) * swell.get(),
    transform: [{ scaleY: lowest + (1 - lowest) * swell.get() }],
  }));
  return <Animated.View style={[style, look]} />;
}

/** Something is on its way. Each dot waits `step` longer than the one before it. */
export const Dots = ({ step, ...pulse }: { step: number } & Pick<PulseProps, 'duration' | 'faintest'>) => (
  <View style={styles.dots}>
    {FIVE.map((index) => (
      <Pulse key={index} wait={index * step} {...pulse} style={styles.dot} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 3, backgroundColor: PINK },
});
