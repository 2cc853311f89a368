import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { registerToastHost, showToast, type ToastRequest } from '@/core/toast';

import { postToastConfig } from './toast-config';

const READING_TIME = 4000;
/** Long enough to finish reading a notice that moved to another host. */
const REST = 1500;

interface Shown {
  request: ToastRequest;
  /** Tells two notices with the same words apart. */
  at: number;
}

/** Draws the notices of one window: the app's, or that of an open popup. */
export function ToastHost() {
  const [shown, setShown] = useState<Shown>();
  const insets = useSafeAreaInsets();
  const latest = useRef(shown);
  useEffect(() => {
    latest.current = shown;
  }, [shown]);

  useEffect(() => {
    const unregister = registerToastHost({
      show: (request) => setShown({ request, at: Date.now() }),
      hide: () => setShown(undefined),
    });
    return () => {
      unregister();
      // "Done" is often said in the moment in which the popup closes: the host below says it to its end. One turn
      // later, since several popups may close together.
      if (latest.current) setTimeout(showToast, 0, withTimeLeft(latest.current));
    };
  }, []);

  useEffect(() => {
    if (!shown || shown.request.autoHide === false) return;
    const timer = setTimeout(() => setShown(undefined), shown.request.visibilityTime ?? READING_TIME);
    return () => clearTimeout(timer);
  }, [shown]);

  if (!shown) return null;
  const { request, at } = shown;
  const hide = () => setShown(undefined);
  const swipe = Gesture.Pan()
    .activeOffsetY([-10, 1000])
    .onEnd(({ translationY }) => {
      if (translationY < -10) scheduleOnRN(hide);
    });
  const edge =
    request.position === 'bottom'
      ? { bottom: insets.bottom + 40 }
      : { top: Math.max(request.topOffset ?? 0, insets.top + 12) };
  return (
    <View pointerEvents="box-none" style={[styles.place, edge]}>
      <GestureDetector gesture={swipe}>
        <Animated.View
          key={at}
          pointerEvents="box-none"
          role="alert"
          entering={FadeInUp.duration(220)}
          exiting={FadeOutUp.duration(160)}
          style={styles.notice}
        >
          {postToastConfig[request.type](request)}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const withTimeLeft = ({ request, at }: Shown): ToastRequest => ({
  ...request,
  visibilityTime: Math.max(REST, at + (request.visibilityTime ?? READING_TIME) - Date.now()),
});

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 100 },
  notice: { width: '100%', alignItems: 'center' },
});
