/*
 * Holds two small pressable parts for offers, a close mark pinned to the corner of its container
 * and an underlined link. Neither keeps any state; both pass the press straight to their caller.
 */
import { StyleSheet } from 'react-native';

import { Icon224 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** In the upper right corner of an offer. */
export function CloseMark({ onPress }: { onPress: () => unknown }) {
  const { theme } = useTheme();
  return (
    <IconButton label="Close" onPress={onPress} style={styles.close}>
      <Icon224 width={12} height={12} color={theme.colors.muted} />
    </IconButton>
  );
}

/** The quiet second way, under an offer's button. */
export function TextLink({ title, onPress }: { title: string; onPress: () => unknown }) {
  const { theme } = useTheme();
  // The padding sits on the pressable and not on the text, so the area around the words reacts
  // too.
  return (
    <Press accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.underlined]}>{title}</Font>
    </Press>
  );
}

/**
 * The close mark's `zIndex` keeps it above siblings that are drawn after it and would otherwise
 * cover it.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 4, right: 4, zIndex: 1 },
  link: { alignSelf: 'center', padding: 14 },
  underlined: { textDecorationLine: 'underline' },
});
