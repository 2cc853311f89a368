/*
 * Draws a text in a dark pill whose colours are fixed, so that a change of theme touches only its
 * font.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from '../text/font';

/** A quiet pill for what goes on in the background. */
export function SimpleInfoToast({ text }: { text?: string }) {
  const { theme } = useTheme();
  return (
    <View style={styles.pill}>
      <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.text]}>{text}</Font>
    </View>
  );
}

/**
 * The minimum height keeps a single line centred in the pill; longer text wraps and makes it grow.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 50,
    maxWidth: '90%',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: 'rgba(86, 78, 83, 0.94)',
  },
  text: { color: 'rgb(255, 255, 255)', textAlign: 'center' },
});
