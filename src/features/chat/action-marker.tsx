/*
 * Offers the button that marks typed text as an action, and the text change that goes with it.
 * ActionMarker just draws the label between asterisks and reports the press; the caller applies
 * withActionMarks to its own text and caret.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { insertAt } from '@/ui/form/insert-at';
import type { useCaret } from '@/ui/form/use-caret';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** Puts the marks of an action around the caret: what is typed next is something done, not said. */
export function withActionMarks(text: string, caret: ReturnType<typeof useCaret>): string {
  // Writes both asterisks with the caret one character in: "Hi " with the caret at 3 becomes "Hi
  // **" with the caret at 4. The text is returned, not stored, so the caller has to put it in the
  // field.
  const written = insertAt(text, caret.read(), '**', 1);
  caret.moveTo(written.caret);
  return written.text;
}

export function ActionMarker({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press
      {...KEEPS_FOCUS}
      hitSlop={8}
      onPress={onPress}
      style={[styles.marker, { backgroundColor: theme.colors.soft }, style]}
    >
      <Font style={[theme.fontWeight.italic, { color: theme.colors.muted }]}>
        {`*${localize('chat.action.label')}*`}
      </Font>
    </Press>
  );
}

const styles = StyleSheet.create({
  marker: { alignSelf: 'flex-start', paddingHorizontal: 10, paddingVertical: 4, borderRadius: 10 },
});
