/*
 * Draws a looping figure from stacked square SVG layers, each moved by its own keyframe animation.
 * The eyes are nested in the hopping layer and so move with the face, while shadow and heart run
 * beside it. Nothing here stops the loops: they run for as long as the component is mounted.
 */
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { BUBBLE } from '@/icons/mascot';
import { useTheme } from '@/theme/theme-provider';

/** A small speech bubble that hops while it thinks, blinks now and then, and lets a heart go. */
export function LoadingAnimation({ size }: { size: number }) {
  const { theme } = useTheme();
  const { brandFill, onBrand, brand, strong } = theme.colors;
  // The layers lie on the same square and share the 0 to 100 view box, so their coordinates line
  // up whatever the `size`. Later siblings are drawn over earlier ones: shadow, heart, bubble.
  const layer = { position: 'absolute', width: size, height: size } as const;
  return (
    <View accessibilityRole="progressbar" aria-busy style={{ width: size, height: size }}>
      <Animated.View style={[layer, motion.shadow]}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Ellipse cx={50} cy={84} rx={20} ry={3.5} fill={strong} />
        </Svg>
      </Animated.View>
      <Animated.View style={[layer, motion.heart]}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Path d="M72 28c-6-4-8-7-8-10a4 4 0 0 1 8-1.5a4 4 0 0 1 8 1.5c0 3-2 6-8 10z" fill={brand} />
        </Svg>
      </Animated.View>
      <Animated.View style={[layer, motion.hop]}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Path d={BUBBLE} fill={brandFill} transform="translate(50 51) scale(0.7)" />
          <Path d="M46 56.5q4 4 8 0" stroke={onBrand} strokeWidth={2.6} strokeLinecap="round" fill="none" />
        </Svg>
        <Animated.View style={[layer, motion.blink]}>
          <Svg width={size} height={size} viewBox="0 0 100 100">
            <Circle cx={40} cy={50} r={3.4} fill={onBrand} />
            <Circle cx={60} cy={50} r={3.4} fill={onBrand} />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const loop = { animationIterationCount: 'infinite', animationTimingFunction: 'ease-in-out' } as const;

/**
 * The periods are multiples of the 1.2 s hop: a heart every second hop, a blink every third.
 * Shadow and hop must keep one duration, as the shadow is smallest and palest at 50%, when the
 * bubble is highest. The eyes close and open again between 46% and 52% of 3.6 s, about 0.2 s. The
 * heart is invisible at both ends, which hides its jump back. `translateY` counts in layout units,
 * not view box units, so the hop of 9 does not grow with `size`.
 */
const motion = css.create({
  hop: {
    ...loop,
    transformOrigin: '50% 75%',
    animationDuration: '1.2s',
    animationName: {
      '0%': { transform: [{ translateY: 0 }, { scaleX: 1.06 }, { scaleY: 0.94 }] },
      '50%': { transform: [{ translateY: -9 }, { scaleX: 0.98 }, { scaleY: 1.02 }] },
      '100%': { transform: [{ translateY: 0 }, { scaleX: 1.06 }, { scaleY: 0.94 }] },
    },
  },
  shadow: {
    ...loop,
    transformOrigin: '50% 84%',
    animationDuration: '1.2s',
    animationName: {
      '0%': { opacity: 1, transform: [{ scale: 1 }] },
      '50%': { opacity: 0.5, transform: [{ scale: 0.7 }] },
      '100%': { opacity: 1, transform: [{ scale: 1 }] },
    },
  },
  blink: {
    ...loop,
    animationDuration: '3.6s',
    animationName: {
      '0%': { transform: [{ scaleY: 1 }] },
      '46%': { transform: [{ scaleY: 1 }] },
      '49%': { transform: [{ scaleY: 0.1 }] },
      '52%': { transform: [{ scaleY: 1 }] },
      '100%': { transform: [{ scaleY: 1 }] },
    },
  },
  heart: {
    ...loop,
    animationDuration: '2.4s',
    animationName: {
      '0%': { opacity: 0, transform: [{ translateY: 12 }, { scale: 0.6 }] },
      '25%': { opacity: 1, transform: [{ translateY: 4 }, { scale: 1 }] },
      '60%': { opacity: 0, transform: [{ translateY: -10 }, { scale: 1 }] },
      '100%': { opacity: 0, transform: [{ translateY: -10 }, { scale: 0.6 }] },
    },
  },
});
