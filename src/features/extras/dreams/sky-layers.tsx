/*
 * Two decorative layers, falling feathers and twinkling stars, which let touches through and clip
 * what leaves them. Random traits are drawn once in a state initializer, so a rerender does not
 * reshuffle them. A feather is moved by a shared value, which an effect runs while the screen has
 * focus and an animated style turns into a position. A star needs no effect, as its CSS animation
 * is part of its style.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useWindowSize } from '@/platform/window';
import { useScreenFocused } from '@/ui/screen-focus';

import { PICTURES } from './dream-look';

/**
 * `Math.random()` stays below 1, so `least` can come up and `most` marks the upper end:
 * between(10, 35) with a draw of 0.5 gives 22.5.
 */
const between = (least: number, most: number) => least + (most - least) * Math.random();

export const FEATHER_SIZE = { width: 81, height: 100 };
/** A feather begins and ends this far outside the screen. */
const BEYOND_EDGE = 120;

/**
 * The number and order of the feathers never change, so the index will do as a key.
 */
export const FeatherRain = () => (
  <View pointerEvents="none" style={styles.layer}>
    {Array.from({ length: 5 }, (_, index) => (
      <FallingFeather key={index} />
    ))}
  </View>
);

/**
 * `left` is fixed from the width at mounting, while the height is read anew, so the path still
 * spans the window after its size changes.
 */
function FallingFeather() {
  const { width, height } = useWindowSize();
  const [fall] = useState(() => ({
    left: between(-100, width + 100),
    scale: between(0.5, 1.2),
    opacity: between(0.3, 1),
    duration: between(7000, 13_000),
    delay: between(0, 1500),
    sway: between(10, 35),
    tilt: between(4, 12),
    phase: between(0, 2 * Math.PI),
    offset: between(0, 1),
  }));
  const progress = useSharedValue(0);
  const isFocused = useScreenFocused();

  useEffect(() => {
    // Every further draw covers one more screen, whose feathers would go on costing each frame.
    if (!isFocused) return;
    // A repeat begins at the value that it first set out from.
    progress.set(0);
    // The fall speeds up: halfway through its time the progress is 0.25.
    const once = withTiming(1, { duration: fall.duration, easing: Easing.in(Easing.quad) });
    // The delay stands outside the repeat, so it is waited for once and not before each fall. The
    // -1 repeats without end.
    progress.set(withDelay(fall.delay, withRepeat(once, -1)));
    // Runs on loss of focus as well as on unmounting.
    return () => cancelAnimation(progress);
  }, [fall, progress, isFocused]);

  const motion = useAnimatedStyle(() => {
    // The offset spreads the feathers along the path: progress 0.7 with offset 0.6 gives 0.3. When
    // a repeat jumps from 1 to 0 the remainder is the same, so nothing is seen; the wrap of `way`
    // itself happens beyond the edge.
    const way = (progress.get() + fall.offset) % 1;
    // One whole wave for each pass, so both ends of the path match. Shift and tilt share it, and
    // the feather leans as it sways.
    const swing = Math.sin(2 * Math.PI * way + fall.phase);
    // Brightest in the middle of the path; at either end the factor is 1 - 0.45 * 0.5 = 0.775.
    return {
      opacity: fall.opacity * (1 - 0.45 * Math.abs(way - 0.5)),
      transform: [
        { translateY: -BEYOND_EDGE + (height + 2 * BEYOND_EDGE) * way },
        { translateX: swing * fall.sway },
        { rotate: `${swing * fall.tilt}deg` },
        { scale: fall.scale },
      ],
    };
  });

  return (
    <Animated.View style={[styles.placed, { top: 0, left: fall.left }, motion]}>
      <Image source={PICTURES.feather} style={FEATHER_SIZE} />
    </Animated.View>
  );
}

/** Twinkling stars. */
export const StarComp = ({ count = 20 }: { count?: number }) => (
  <View pointerEvents="none" style={styles.layer}>
    {Array.from({ length: count }, (_, index) => (
      <Star key={index} />
    ))}
  </View>
);

/** A star grows a little as it brightens. */
const shining = (opacity: number) => ({ opacity, transform: [{ scale: 0.95 + (opacity - 0.3) / 7 }] });

/**
 * The side is drawn first because the place depends on it: in a window 800 high, a star of 50 gets
 * a top below 750 and so fits whole. Alternating directions let the twinkle run back without a
 * jump.
 */
function Star() {
  const { width, height } = useWindowSize();
  const [{ size, place, twinkle }] = useState(() => {
    const side = between(12, 72);
    return {
      size: { width: side, height: side },
      place: { top: between(0, height - side), left: between(0, width - side) },
      twinkle: {
        animationName: { from: shining(between(0.3, 1)), to: shining(between(0.3, 0.5)) },
        animationDuration: between(1500, 3000),
        animationDirection: 'alternate',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
      } as const,
    };
  });
  return (
    <Animated.View style={[styles.placed, place, twinkle]}>
      <Image source={PICTURES.star} style={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden' },
  placed: { position: 'absolute' },
});
