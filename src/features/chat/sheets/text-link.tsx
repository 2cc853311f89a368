/*
 * Renders a pressable underlined text with the link role; the caller gives both the title and what
 * a press does.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The quiet second way, under an offer's button. */
export function TextLink({ title, onPress }: { title: string; onPress: () => unknown }) {
  const { theme } = useTheme();
  return (
    <Press accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.underlined]}>{title}</Font>
    </Press>
  );
}

/**
 * The padding widens the area that takes a press beyond the small text itself.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', padding: 14 },
  underlined: { textDecorationLine: 'underline' },
});
