/*
 * Wraps its children in a rounded, bordered sheet with a soft shadow, coloured by the theme. The
 * caller's style comes last, so it overrides the sheet's own values where the two meet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/** A raised sheet of the diary. */
export function Paper({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View
      style={[styles.sheet, theme.background.background17, { borderColor: theme.colors.brandSoft }, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderRadius: 20, borderWidth: 1, boxShadow: '0 6px 20px rgba(203,58,98,0.14)' },
});
