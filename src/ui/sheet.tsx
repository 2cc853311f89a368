import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { Mask, Overlay } from './overlay';

interface SheetProps {
  visible: boolean;
  /** A press above the sheet, or the system's back button. Left out, only what stands in the sheet closes it. */
  onClose?: () => void;
  /** Of the screen: "45%". */
  height: DimensionValue;
  children: ReactNode;
  /** Shows a handle; pulling it down closes the sheet as well. */
  handle?: boolean;
  /** For trying something out: the screen behind is not dimmed, and a press on it closes nothing. */
  undimmed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Rises from the lower edge and moves up with the keyboard. */
export function Sheet({ visible, onClose, height, children, handle, undimmed, style }: SheetProps) {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Overlay visible={visible} mask={false} onBack={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        {undimmed ? <Mask clear /> : <Mask onPress={onClose} />}
        <Animated.View
          entering={SlideInDown.duration(260)}
          style={[styles.sheet, theme.background.background1, { height, paddingBottom: bottom }, style]}
        >
          {handle && (
            <Pullable onClose={onClose} style={styles.handle}>
              <View style={[styles.bar, { backgroundColor: theme.colors.strong }]} />
            </Pullable>
          )}
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** A part of a sheet by which it can be pulled down. Nothing in it may scroll. */
export function Pullable({ onClose, style, children }: Pick<SheetProps, 'onClose' | 'style' | 'children'>) {
  const pull = Gesture.Pan()
    .activeOffsetY(10)
    .onEnd(({ translationY }) => {
      if (onClose && translationY > 40) scheduleOnRN(onClose);
    });
  return (
    <GestureDetector gesture={pull}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  handle: { alignItems: 'center', paddingVertical: 12 },
  bar: { width: 36, height: 4, borderRadius: 2 },
});
