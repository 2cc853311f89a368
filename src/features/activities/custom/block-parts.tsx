/*
 * Small pieces shared by the blocks of a custom activity page: the card around a block, its
 * heading, a dashed tile to press and the link to earlier submissions. Colours come from the theme
 * at drawing time, measures from the fixed styles below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { openPage } from '@/core/navigation';
import { useTheme } from '@/theme/theme-provider';
import { Press, type PressProps } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';

export function Card({ children, testID }: { children: ReactNode; testID?: string }) {
  const { theme } = useTheme();
  return (
    <View testID={testID} style={[styles.card, theme.background.background1]}>
      {children}
    </View>
  );
}

export function Heading({ text }: { text?: string }) {
  const { theme } = useTheme();
  // `!!` turns an empty text into false, which draws nothing; React Native does not allow a bare
  // string outside a text component.
  return !!text && <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.heading]}>{text}</Font>;
}

export function DashedTile({ style, ...rest }: PressProps) {
  const { field, faint } = useTheme().theme.colors;
  // The caller's `style` comes last and so wins over the tile's own look.
  return <Press {...rest} style={[styles.tile, { backgroundColor: field, borderColor: faint }, style]} />;
}

export function HistoryLink({ html, taskType = '' }: { html?: string; taskType?: string }) {
  const { theme } = useTheme();
  if (!html) return null;
  return (
    // A link inside the configured text must not take the tap.
    <Press onPress={() => openPage('/submission', { taskType })} style={styles.link}>
      <View pointerEvents="none">
        <Html source={{ html }} color={theme.colors.brand} />
      </View>
    </Press>
  );
}

/**
 * The link is 44 high for the finger, but its margins of -6 let it take only 32 in the column.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 16, gap: 12 },
  heading: { flexShrink: 1 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    overflow: 'hidden',
  },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginVertical: -6 },
});
