import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { handleHaptics } from '@/platform/haptics';
import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';

interface SwitchProps {
  /** What a screen reader says. */
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => unknown;
}

/** On or off. It shows only what it is given, so a change that was refused leaves it where it was. */
export function Switch({ label, isOn, onChange }: SwitchProps) {
  const { theme } = useTheme();
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isOn ? 18 : 0, { duration: 160 }) }],
  }));
  return (
    <Press
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={isOn}
      hitSlop={12}
      onPress={() => {
        handleHaptics();
        return onChange(!isOn);
      }}
      style={[styles.pill, { backgroundColor: isOn ? theme.colors.brandFill : theme.colors.faint }]}
    >
      <Animated.View style={[styles.knob, slide]} />
    </Press>
  );
}

const styles = StyleSheet.create({
  pill: { width: 40, padding: 2, borderRadius: 11 },
  knob: { width: 18, height: 18, borderRadius: 9, backgroundColor: '#fff' },
});
