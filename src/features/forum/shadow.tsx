import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

export const CARD_RADIUS = 16;

/** The card of every list of the forum. */
export function Shadow({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { theme } = useTheme();
  return <View style={[styles.card, theme.background.background1, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: CARD_RADIUS,
    boxShadow: '-1px 3px 8px rgba(20,12,18,0.08)',
  },
});
