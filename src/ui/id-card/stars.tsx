/*
 * Draws three full-size layers of stars, each a single path whose opacity rises and falls without
 * end. The layers differ only in their stars and their delay, and `preserveAspectRatio` "none"
 * stretches the grid to whatever frame they fill.
 */
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

/** Three handfuls of stars that light up one after the other: x, y and size, on the frame's grid of 375 by 411. */
const HANDFULS = [
  [
    [52, 84, 9],
    [318, 60, 7],
    [96, 330, 8],
    [338, 296, 10],
    [204, 92, 5],
  ],
  [
    [88, 40, 6],
    [286, 84, 10],
    [40, 286, 9],
    [262, 336, 7],
    [344, 130, 6],
  ],
  [
    [30, 130, 7],
    [252, 34, 6],
    [150, 322, 10],
    [318, 350, 8],
    [120, 86, 6],
  ],
] as const;

/**
 * Traces a four-pointed star clockwise from its top. Size 5 gives a waist of 1, so the steps go 1
 * right and 4 down, then 4 right and 1 down, and so on round.
 */
const star = ([x, y, size]: readonly [number, number, number]) => {
  const waist = size / 5;
  const [a, b] = [size - waist, waist];
  return `M${x} ${y - size}l${b} ${a} ${a} ${b} ${-a} ${b} ${-b} ${a} ${-b} ${-a} ${-a} ${-b} ${a} ${-b}z`;
};

export const Stars = () =>
  HANDFULS.map((handful, index) => (
    <Animated.View
      key={index}
      style={[StyleSheet.absoluteFill, motion.twinkle, { animationDelay: `${index * 0.8}s` }]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 375 411" preserveAspectRatio="none">
        <Path d={handful.map(star).join('')} fill="#FFF3D6" />
      </Svg>
    </Animated.View>
  ));

const motion = css.create({
  twinkle: {
    animationDuration: '2.4s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
    animationName: { '0%': { opacity: 0.1 }, '50%': { opacity: 0.95 }, '100%': { opacity: 0.1 } },
  },
});
