import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/** Where something is typed: one line, or with `multiline` several. */
export function Field({ style, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) {
  const { theme } = useTheme();
  return (
    <TextInput
      placeholderTextColor={theme.colors.muted}
      cursorColor={theme.colors.brand}
      selectionHandleColor={theme.colors.brand}
      // Android lays this colour behind the marked text just as it is.
      selectionColor={`${theme.colors.brand}55`}
      {...rest}
      allowFontScaling={false}
      style={[
        styles.field,
        theme.font.font14,
        theme.fontWeight.regular,
        { color: theme.colors.text, backgroundColor: theme.colors.field, outlineColor: theme.colors.brand },
        rest.multiline && styles.multiline,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 12 },
  multiline: { minHeight: 100, paddingTop: 12, textAlignVertical: 'top' },
});
