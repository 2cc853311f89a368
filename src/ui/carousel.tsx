import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface CarouselHandle {
  /** One page on (1) or back (-1). */
  move: (by: 1 | -1) => void;
  /** That page, at once. */
  show: (index: number) => void;
}

interface CarouselProps {
  count: number;
  width: number;
  height: number;
  renderPage: (index: number) => ReactNode;
  /** Can be swiped, and moves on by itself when there is an `interval`. */
  active: boolean;
  /** Milliseconds that a page stays, and that the way to the next one takes. */
  interval?: number;
  duration: number;
  /** The page that shows first. */
  start?: number;
  /** The carousel came to rest on this page. */
  onSettle: (index: number) => void;
  ref?: Ref<CarouselHandle>;
}

/** A fling counts as if the finger had gone on for this long, in seconds. */
const FLING = 0.15;

/** Pages that go round. Positions count on without end; only the one shown and its neighbours are drawn. */
export function Carousel(props: CarouselProps) {
  const { count, width, height, renderPage, active, interval, duration, start = 0, onSettle, ref } = props;
  const [at, setAt] = useState(start);
  const [isHeld, setHeld] = useState(false);
  const position = useSharedValue(start);
  const pageAt = (place: number) => ((place % count) + count) % count;

  const settle = (place: number) => {
    setAt(place);
    onSettle(pageAt(place));
  };
  const glide = (place: number) => {
    position.set(
      withTiming(place, { duration, easing: Easing.out(Easing.cubic) }, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(settle, place);
      }),
    );
  };
  const move = (by: 1 | -1) => {
    if (count > 1) glide(at + by);
  };
  const show = (index: number) => {
    position.set(index);
    setAt(index);
  };
  useImperativeHandle(ref, () => ({ move, show }));

  useEffect(() => {
    if (!interval || !active || isHeld || count < 2) return;
    const timer = setTimeout(() => move(1), interval);
    return () => clearTimeout(timer);
    // Each rest starts its own time.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [active, isHeld, count, at, interval]);

  const swipe = Gesture.Pan()
    .enabled(active && count > 1)
    // Android's own scroll views take a swipe after 8 points, and the carousel may lie in one that scrolls sideways.
    .activeOffsetX([-7, 7])
    .failOffsetY([-10, 10])
    .onStart(() => scheduleOnRN(setHeld, true))
    .onUpdate(({ translationX }) => {
      position.set(at - Math.max(-1, Math.min(1, translationX / width)));
    })
    .onEnd(({ translationX, velocityX }) => {
      const far = (translationX + velocityX * FLING) / width;
      scheduleOnRN(glide, Math.abs(far) < 0.5 ? at : at - Math.sign(far));
    })
    .onFinalize(() => scheduleOnRN(setHeld, false));

  const places = count > 1 ? [at - 1, at, at + 1] : count ? [at] : [];
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.window, { width, height }]}>
        {places.map((place) => (
          <Page key={place} place={place} position={position} width={width}>
            {renderPage(pageAt(place))}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

interface PageProps {
  place: number;
  position: SharedValue<number>;
  width: number;
  children: ReactNode;
}

function Page({ place, position, width, children }: PageProps) {
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: (place - position.get()) * width }] }));
  return <Animated.View style={[styles.page, { width }, shift]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
