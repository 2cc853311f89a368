import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Press, type PressProps } from './press';
import { Font } from './text/font';
import { SECOND_TAP, useBusy } from './use-busy';

interface ButtonProps {
  title: string;
  /** While the promise that it returns is pending, the button shows a spinner and takes no further press. */
  onPress: () => unknown;
  /** One primary button at most in a view; everything beside it is quiet. */
  kind?: 'primary' | 'quiet';
  disabled?: boolean;
  /** The same spinner and lock, for work that `onPress` does not return. */
  busy?: boolean;
  /** Stands before the title. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** For a button that is drawn smaller than a finger. */
  hitSlop?: number;
  testID?: string;
}

export function Button({
  title,
  onPress,
  kind = 'primary',
  disabled,
  busy: isBusyOutside = false,
  icon,
  style,
  textStyle,
  ...rest
}: ButtonProps) {
  const { theme } = useTheme();
  const [isRunning, run] = useBusy();
  const busy = isRunning || isBusyOutside;
  // A quick reply is there before the second tap of a double tap, which would then pay again. So the button is
  // off for a moment after every press, and says so, without dimming.
  const [isJustPressed, setJustPressed] = useState(false);
  const act = () => {
    setJustPressed(true);
    setTimeout(() => setJustPressed(false), SECOND_TAP);
    return onPress();
  };
  // The spinner reaches into the padding: a button that grew could push its neighbour into the next row.
  const overhangs = busy && !icon;
  const primary = kind === 'primary';
  const ink = primary ? theme.colors.onBrand : theme.colors.text;
  return (
    <Press
      {...rest}
      accessibilityLabel={title}
      aria-busy={busy}
      disabled={disabled || isBusyOutside || (isJustPressed && !busy)}
      onPress={() => run(act)}
      style={[
        styles.button,
        { backgroundColor: primary ? theme.colors.brandFill : theme.colors.soft },
        disabled && styles.disabled,
        style,
      ]}
    >
      {busy ? <ActivityIndicator size="small" color={ink} style={overhangs && styles.overhangStart} /> : icon}
      <Font
        style={[
          theme.font.font16,
          theme.fontWeight.semibold,
          { color: ink },
          styles.title,
          overhangs && styles.overhangEnd,
          textStyle,
        ]}
      >
        {title}
      </Font>
    </Press>
  );
}

interface IconButtonProps {
  /** What a screen reader says. */
  label: string;
  onPress: PressProps['onPress'];
  children: ReactNode;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon of any size in the middle of a target that a finger hits. */
export const IconButton = ({ label, style, ...rest }: IconButtonProps) => (
  <Press
    accessibilityLabel={label}
    style={[styles.icon, rest.disabled && styles.disabled, style]}
    {...rest}
  />
);

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  overhangStart: { marginStart: -14 },
  overhangEnd: { marginEnd: -14 },
  icon: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.45 },
});
