import { NavigationContext } from 'expo-router/react-navigation';
import { use, useRef } from 'react';
import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface PressProps extends Omit<PressableProps, 'style' | 'onPress'> {
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => unknown;
}

/**
 * Anything that can be tapped: it dims at once. A tap on a screen that another one already covers does nothing,
 * so a double tap opens one page, not two.
 */
export function Press({ style, onPress, ...rest }: PressProps) {
  const navigation = use(NavigationContext);
  const justPressed = useRef(false);
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={(event) => {
        if (justPressed.current || navigation?.isFocused() === false) return;
        // Taps that had to wait for a busy app arrive together, before the router has heard of the first.
        justPressed.current = true;
        void Promise.resolve().then(() => (justPressed.current = false));
        void onPress?.(event);
      }}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );
}
