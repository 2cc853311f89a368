/*
 * Provides the frame of the gallery's pages: a title bar with a theme switch, a scrolling column
 * and labelled boxes for the widgets. Pages nest `Piece` elements in `Page`, and colours come from
 * the theme context, so the switch restyles them all at once.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

export function Page({ title, children }: { title: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.fill, theme.background.background37]}>
      <Navigation title={title} right={<ThemeSwitch />} />
      <ScrollView>
        <View testID="pieces" style={styles.page}>
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The label names the theme that a press leads to, not the current one: in the dark theme it reads
 * "Light" and switches to 'pink'.
 */
export function ThemeSwitch() {
  const { theme, isDarkTheme, toggleTheme } = useTheme();
  return (
    <Press onPress={() => toggleTheme(isDarkTheme ? 'pink' : 'dark')} style={styles.theme}>
      <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
        {isDarkTheme ? 'Light' : 'Dark'}
      </Font>
    </Press>
  );
}

interface PieceProps {
  /** Names of the widgets, as they are imported. */
  name: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's `style` comes after the default, so it wins key by key: passing only a row
 * direction keeps the gap of 12.
 */
export function Piece({ name, children, style }: PieceProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.piece}>
      <Font style={theme.fontColor.color6}>{name}</Font>
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 20, gap: 28 },
  theme: { minWidth: 50, minHeight: 44, paddingRight: 20, alignItems: 'center', justifyContent: 'center' },
  piece: { gap: 10 },
  content: { gap: 12 },
});
