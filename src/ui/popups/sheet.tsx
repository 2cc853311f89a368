import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type CSSAnimationProperties,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { Mask, Overlay } from './overlay';

interface SheetProps {
  visible: boolean;
  /** A press above the sheet, or the system's back button. Left out, only what stands in the sheet closes it. */
  onClose?: () => void;
  /** For the system's back button, where it does something else than a press above the sheet. */
  onBack?: () => void;
  /** Of the screen: "45%". It gives way where the keyboard leaves less. */
  height: DimensionValue;
  children: ReactNode;
  /** Shows a handle; pulling it down closes the sheet as well. */
  handle?: boolean;
  /** For trying something out: the screen behind is not dimmed, and a press on it closes nothing. */
  undimmed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Rises from the lower edge and moves up with the keyboard. */
export const Sheet = ({ visible, onBack, ...rest }: SheetProps) => (
  <Overlay visible={visible} mask={false} onBack={onBack ?? rest.onClose}>
    <OpenSheet {...rest} />
  </Overlay>
);

/** How far a finger has pulled the sheet down. */
const PulledContext = createContext<SharedValue<number> | null>(null);

function OpenSheet({ onClose, height, children, handle, undimmed, style }: Omit<SheetProps, 'visible'>) {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const pulled = useSharedValue(0);
  const follow = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
  const room = { height, marginTop: top, paddingBottom: bottom };
  return (
    // The keyboard covers the system's bar, so the room kept free for that bar goes behind it.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      {undimmed ? <Mask clear /> : <Mask onPress={onClose} />}
      <Animated.View pointerEvents="box-none" style={[styles.screen, RISES]}>
        <Animated.View style={[styles.sheet, theme.background.background1, room, style, follow]}>
          <PulledContext value={pulled}>
            {handle && (
              <Pullable onClose={onClose} style={styles.handle}>
                <View style={[styles.bar, { backgroundColor: theme.colors.strong }]} />
              </Pullable>
            )}
            {children}
          </PulledContext>
        </Animated.View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

/** Let go further down than this, the sheet closes. */
const FAR = 40;
/** A sheet that is still there after so long was not allowed to close. */
const CLOSING = 500;

/** A part of a sheet by which it can be pulled down. Nothing in it may scroll. */
export function Pullable({ onClose, style, children }: Pick<SheetProps, 'onClose' | 'style' | 'children'>) {
  const pulled = use(PulledContext);
  const pull = Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => pulled?.set(Math.max(0, translationY)))
    .onEnd(({ translationY }, isLetGo) => {
      const closes = !!onClose && isLetGo && translationY > FAR;
      if (closes) scheduleOnRN(onClose);
      pulled?.set(withDelay(closes ? CLOSING : 0, withTiming(0)));
    });
  return (
    <GestureDetector gesture={pull}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
}

/**
 * No `entering` animation: that ends at the place measured first, and on Android a popup learns its true size, and
 * the keyboard's, only while it opens.
 */
const RISES: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateY: '100%' }] }, to: { transform: [{ translateY: '0%' }] } },
  animationDuration: 260,
  animationTimingFunction: 'ease-out',
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { flexShrink: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  handle: { alignItems: 'center', paddingVertical: 12 },
  bar: { width: 36, height: 4, borderRadius: 2 },
});
