/*
 * Shows one picture that can be zoomed by double tap or pinch and dragged while zoomed. The
 * gestures write scale and offsets to shared values, which the animated style reads without a
 * React render. Only the outcome of a zoom goes to the parent through `onZoom`, and its answer in
 * `isZoomed` enables dragging.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const CLOSE_UP = 2.5;

/** The nearest offset at which a picture of that scale still covers its frame. */
function within(offset: number, side: number, scale: number) {
  'worklet';
  // Scaling grows the picture equally on both sides: a side of 400 at scale 2.5 may shift by 400 *
  // 1.5 / 2 = 300 either way. At scale 1 or below the reach is 0, which centres it.
  const reach = (side * Math.max(0, scale - 1)) / 2;
  return Math.max(-reach, Math.min(reach, offset));
}

interface ZoomablePictureProps {
  uri: string;
  width: number;
  height: number;
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
}

/** Comes nearer on a double tap or between two fingers; then it can be moved about. */
export function ZoomablePicture({ uri, width, height, isZoomed, onZoom }: ZoomablePictureProps) {
  const scale = useSharedValue(1);
  const base = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  // Offsets are clamped for the target scale, so zooming out also slides the picture back to the
  // centre. `onZoom` is a React callback and has to be scheduled from the worklet.
  const zoomTo = (next: number) => {
    'worklet';
    scale.set(withTiming(next));
    x.set(withTiming(within(x.get(), width, next)));
    y.set(withTiming(within(y.get(), height, next)));
    scheduleOnRN(onZoom, next > 1);
  };
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.get() > 1 ? 1 : CLOSE_UP));
  // `event.scale` is relative to the start of the pinch, hence the saved base. From 2, a pinch of
  // 1.5 gives 3; below 1 it springs back on release.
  const pinch = Gesture.Pinch()
    .onStart(() => base.set(scale.get()))
    .onUpdate((event) => scale.set(Math.max(0.8, Math.min(4, base.get() * event.scale))))
    .onEnd(() => zoomTo(Math.max(1, scale.get())));
  const move = Gesture.Pan()
    .enabled(isZoomed)
    .onChange(({ changeX, changeY }) => {
      x.set(within(x.get() + changeX, width, scale.get()));
      y.set(within(y.get() + changeY, height, scale.get()));
    });
  // Translation stands before scale, so the offsets stay in unscaled points, as `within` computes
  // them.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(doubleTap, pinch, move)}>
      <View style={{ width, height }}>
        <Animated.View style={[StyleSheet.absoluteFill, place]}>
          <Image source={{ uri }} contentFit="contain" draggable={false} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
