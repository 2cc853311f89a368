/*
 * Wraps its children in a Reanimated view that gets an endless CSS rotation only while `isLoading`
 * holds; otherwise the view has the caller's style alone.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

interface LoadingRotateProps {
  isLoading: boolean;
  /** Of one turn, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Linear, because easing would show as a hitch where one turn passes into the next.
 */
const TURNS: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

/** Turns an icon while something loads. */
export const LoadingRotate = ({ isLoading, duration = 900, style, children }: LoadingRotateProps) => (
  <Animated.View style={[style, isLoading && { ...TURNS, animationDuration: duration }]}>
    {children}
  </Animated.View>
);
