import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/**
 * Every text of the app. It follows the theme, not the system's text size. There is one bold face, so any
 * weight asks for it; without one the text is regular, also inside a bold one.
 */
export function Font({ style, ...rest }: TextProps) {
  const { theme } = useTheme();
  const { fontWeight, ...own } = StyleSheet.flatten<TextStyle>([
    theme.font.font12,
    theme.fontWeight.regular,
    theme.fontColor.color5,
    style,
  ]);
  return (
    <Text
      {...rest}
      style={fontWeight ? { ...own, ...theme.fontWeight.semibold } : { ...own, fontWeight: '400' }}
      allowFontScaling={false}
      adjustsFontSizeToFit={false}
    />
  );
}
