/*
 * Draws the common frame of the cards below the pictures, with an optional heading. The heading is
 * a component of its own so that it can also stand further down in a card, as over the creator's
 * note, or outside one, as over the similar characters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

/** One of the cards below the pictures. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, theme.background.background1]}>
      {!!title && <SectionTitle>{title}</SectionTitle>}
      {children}
    </View>
  );
}

export function SectionTitle({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <Font accessibilityRole="header" style={[theme.font.font14, theme.fontWeight.semibold]}>
      {children}
    </Font>
  );
}

/**
 * The outer margins belong to the card itself, so a section that renders null leaves no gap
 * behind.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginBottom: 12, padding: 16, borderRadius: 14, gap: 12 },
});
