import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { hideToast, registerToastHost, showToast, type ToastRequest } from '@/core/toast';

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
  const insets = useSafeAreaInsets();
  const shown = useShownToast();
  if (!shown) return null;
  const { request, at } = shown;
  const swipe = Gesture.Pan()
    .activeOffsetY([-10, 1000])
    .onEnd(({ translationY }) => {
      if (translationY < -10) scheduleOnRN(hideToast);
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

function useShownToast(): Shown | undefined {
  const [shown, setShown] = useState<Shown>();
  useEffect(() => {
    // Beside the state, since a popup can close before its notice was ever drawn.
    let current: Shown | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const show = (request?: ToastRequest) => {
      clearTimeout(timer);
      current = request && { request, at: Date.now() };
      setShown(current);
      if (request && request.autoHide !== false)
        timer = setTimeout(() => show(), request.visibilityTime ?? READING_TIME);
    };
    const unregister = registerToastHost({ show, hide: () => show() });
    return () => {
      clearTimeout(timer);
      unregister();
      // "Done" is often said in the moment in which the popup closes: the host below says it to its end.
      if (current) showToast(withTimeLeft(current));
    };
  }, []);
  return shown;
}

const withTimeLeft = ({ request, at }: Shown): ToastRequest => ({
  ...request,
  visibilityTime: Math.max(REST, at + (request.visibilityTime ?? READING_TIME) - Date.now()),
});

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 100 },
  notice: { width: '100%', alignItems: 'center' },
});
