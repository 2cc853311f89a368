/*
 * Draws tilted columns of portraits that drift endlessly behind other content. Each column holds
 * its cards twice and moves by the height of one set, so the jump back to the start shows the same
 * picture. The wall takes no touches, is hidden from screen readers and stands still when reduced
 * motion is asked for.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useWindowSize } from '@/platform/window';

import { PORTRAITS } from '../portraits';

const COLUMNS = [PORTRAITS.slice(0, 4), PORTRAITS.slice(4, 8), PORTRAITS.slice(8)];

const CARD = { width: 138, height: 184 };
const GAP = 14;
/**
 * One set of cards with a gap after each: 4 x (184 + 14) = 792. The distance serves every column,
 * so each needs as many cards as the first, or its loop jumps.
 */
const ROUND = COLUMNS[0]!.length * (CARD.height + GAP);

const drift = (seconds: number, isDown: boolean) =>
  ({
    animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: -ROUND }] } },
    animationDuration: `${seconds}s`,
    animationDirection: isDown ? 'reverse' : 'normal',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as const;

/** The largest screen that the wall fills as it is; for a larger one it grows. */
const FILLS = { width: 412, height: 900 };

/**
 * Matched to COLUMNS by index, so a new column needs an entry here to move.
 */
const DRIFTS = [drift(64, false), drift(80, true), drift(72, false)];

/** Three columns of portraits that pass slowly behind the sign-in buttons. */
export function PortraitWall() {
  const isStill = useReducedMotion();
  const { width, height } = useWindowSize();
  // The largest ratio wins so that no side is left bare: 824 by 900 gives 2, and a screen below
  // both limits stays at 1.
  const scale = Math.max(1, width / FILLS.width, height / FILLS.height);
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.wall, { transform: [{ rotate: '-7deg' }, { scale }] }]}
    >
      {COLUMNS.map((portraits, column) => (
        <Animated.View key={column} style={[styles.column, !isStill && DRIFTS[column]]}>
          {/* Twice, so that the end runs into the beginning unseen. */}
          {[...portraits, ...portraits].map((portrait, index) => (
            <Image key={index} source={portrait} style={styles.card} />
          ))}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wall: {
    position: 'absolute',
    top: -90,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    pointerEvents: 'none',
    transformOrigin: '50% 420px',
  },
  column: { gap: GAP },
  card: { ...CARD, borderRadius: 22 },
});
