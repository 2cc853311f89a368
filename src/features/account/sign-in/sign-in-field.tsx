/*
 * Draws a text input inside a wrapping view, with an optional icon laid over its left end. The
 * caller's input props are spread after the defaults, so a form can override the label,
 * capitalisation and correction, while `style` reaches only the wrapper.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';

interface SignInFieldProps extends Omit<TextInputProps, 'style'> {
  /** Before the text. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One line of a sign-in form. Its placeholder is also what a screen reader calls it. */
export function SignInField({ icon, style, ...input }: SignInFieldProps) {
  const { theme } = useTheme();
  return (
    <View style={style}>
      <Field
        accessibilityLabel={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        style={[
          styles.input,
          !!icon && styles.besideIcon,
          theme.font.font16,
          theme.background.background1,
          { borderColor: theme.colors.line },
        ]}
      />
      {icon && <View style={styles.icon}>{icon}</View>}
    </View>
  );
}

/**
 * The icon takes no room of its own, so `besideIcon` starts the text at 52, clear of an icon up to
 * 32 wide at 20. A 20 high icon is centred: 18 + 20 + 18 = 56.
 */
const styles = StyleSheet.create({
  input: { height: 56, paddingHorizontal: 16, borderWidth: 1, borderRadius: 28 },
  besideIcon: { paddingLeft: 52 },
  icon: { position: 'absolute', left: 20, top: 18, pointerEvents: 'none' },
});
