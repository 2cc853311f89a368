/*
 * Hooks one window up to the shared toast store and draws what the store hands it. The store sends
 * a toast, later the same toast marked as leaving, and at last undefined, which unmounts it. A
 * swipe up asks for the same leaving through `hideToast`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { hideToast } from '@/core/toast';

import { FADE_OUT, openWindow, type ShownToast } from './shown-toast';
import { postToastConfig } from './toast-config';

/** Draws the notices of one window: the app's, or that of an open popup. */
export function ToastHost() {
  const [shown, setShown] = useState<ShownToast>();
  // The effect hands back the closing function of `openWindow`, so unmounting signs the window
  // off. The store tells windows apart by their setter, which React keeps the same.
  useEffect(() => openWindow(setShown), []);
  // A new id mounts a new toast and plays its entrance. A leaving toast keeps its id, so the same
  // view changes its animation.
  return shown ? <Toast key={shown.id} {...shown} /> : null;
}

function Toast({ request, isLeaving }: ShownToast) {
  const insets = useSafeAreaInsets();
  const swipe = Gesture.Pan()
    .activeOffsetY(-10)
    .onEnd(({ translationY }) => {
      // The callback runs on the UI thread, hence the scheduling. Where the finger ends counts: up
      // 30 and back to 5 stays.
      if (translationY < -10) scheduleOnRN(hideToast);
    });
  // `topOffset` can only push the toast further down: with an inset of 47, an offset of 40 gives
  // 59 and one of 100 gives 100.
  const edge =
    request.position === 'bottom'
      ? { bottom: insets.bottom + 40 }
      : { top: Math.max(request.topOffset ?? 0, insets.top + 12) };
  return (
    <View pointerEvents={isLeaving ? 'none' : 'box-none'} style={[styles.place, edge]}>
      <GestureDetector gesture={swipe}>
        <Animated.View
          pointerEvents="box-none"
          role="alert"
          aria-live="polite"
          style={[styles.notice, isLeaving ? LEAVES : COMES]}
        >
          {postToastConfig[request.type](request)}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

// No `exiting` animation: on Android it keeps the window of a closed popup up until it has ended.
const AWAY = { opacity: 0, transform: [{ translateY: -24 }] };
const THERE = { opacity: 1, transform: [{ translateY: 0 }] };
const COMES: CSSAnimationProperties = { animationName: { from: AWAY, to: THERE }, animationDuration: 220 };
/**
 * Lasts as long as the store waits before it clears the toast. `forwards` holds the last frame, or
 * a late timer would let the toast flash up again.
 */
const LEAVES: CSSAnimationProperties = {
  animationName: { from: THERE, to: AWAY },
  animationDuration: FADE_OUT,
  animationFillMode: 'forwards',
};

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 100 },
  notice: { width: '100%', alignItems: 'center' },
});
