/*
 * Draws centred, underlined text that answers a press and leaves the action to its caller, as the
 * age notice does with its way to the settings.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The quiet second way out of a prompt. */
export function PromptLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { theme } = useTheme();
  return (
    <Press onPress={onPress} hitSlop={10} style={styles.link}>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{text}</Font>
    </Press>
  );
}

/**
 * The vertical padding is only 2, so the hitSlop of 10 makes most of the touch height around the
 * text.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingVertical: 2, paddingHorizontal: 12 },
  text: { textAlign: 'center', textDecorationLine: 'underline' },
});
