/*
 * Wraps its children in a rounded, shadowed card in the theme's background.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

/**
 * The card does not clip, so a child that fills a corner needs this radius itself.
 */
export const CARD_RADIUS = 16;

/** The card of every list of the forum. */
export function Shadow({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return <View style={[styles.card, theme.background.background1]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: CARD_RADIUS,
    boxShadow: '-1px 3px 8px rgba(20,12,18,0.08)',
  },
});
