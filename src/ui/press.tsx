import { NavigationContext } from 'expo-router/react-navigation';
import { use } from 'react';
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
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={(event) => {
        if (navigation?.isFocused() ?? true) void onPress?.(event);
      }}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );
}
