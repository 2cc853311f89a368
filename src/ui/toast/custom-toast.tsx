/*
 * Draws a notice as a card over a coloured edge, with an icon, a title and, if given, a subtitle
 * and a button. The status picks the colours and the icon. Card and button are both an Answer with
 * the same onPress, so a press on either hides the toast first and then runs the action; without
 * onPress nothing is hidden.
 */
import { StyleSheet, View } from 'react-native';

import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';
import { useTheme } from '@/theme/theme-provider';

import { Font } from '../text/font';
import { Answer } from './answer';

export const YesIconToast = icon({ grid: 20, size: [45, 50], picture: lucide.circleCheck, line: 2 });
export const NoIconToast = icon({ grid: 20, size: [45, 50], picture: lucide.circleX, line: 2 });

interface CustomToastProps {
  title?: string;
  subtitle?: string;
  /**
   * Left out, it means success, as the default replaces undefined alone. With null the edge is
   * grey and the words are muted, but the icon is still that of success.
   */
  status?: 'success' | 'error' | null;
  onPress?: () => void;
  onPressText?: string;
}

/** The outcome of something bigger, with a way to it. */
export function CustomToast({ title, subtitle, status = 'success', onPress, onPressText }: CustomToastProps) {
  const { theme } = useTheme();
  const { brand, bad, muted } = theme.colors;
  // The edge keeps its signal colour; words take one of the same meaning that can be read on the card.
  const edge = status === 'success' ? '#F0849D' : status === 'error' ? '#EA4138' : '#8E8E93';
  const ink = status === 'success' ? brand : status === 'error' ? bad : muted;
  const Mark = status === 'error' ? NoIconToast : YesIconToast;
  // A title alone is centred in the card. With more to show, the main part takes all the free
  // width, which pushes the button to the far end.
  const simple = !subtitle && !onPressText;
  // Touches on the frame beside the card pass through to what lies below. The card has the role of
  // a button only while there is no button inside it.
  return (
    <View pointerEvents="box-none" style={styles.frame}>
      <Answer
        accessibilityRole={onPressText ? 'none' : 'button'}
        onPress={onPress}
        style={[styles.edge, { backgroundColor: edge }]}
      >
        <View style={[styles.card, theme.background.background1, simple && styles.simple]}>
          <View style={[styles.main, !simple && styles.wide]}>
            <Mark width={20} height={20} color={ink} />
            <View style={styles.texts}>
              <Font style={[theme.font.font14, styles.bold, { color: ink }]}>{title}</Font>
              {!!subtitle && <Font style={theme.fontColor.color6}>{subtitle}</Font>}
            </View>
          </View>
          {!!onPressText && (
            <Answer onPress={onPress} style={[styles.button, theme.background.background4]}>
              <Font style={[styles.bold, theme.fontColor.color8]}>{onPressText}</Font>
            </Answer>
          )}
        </View>
      </Answer>
    </View>
  );
}

/**
 * The padding of 4 under the card is what lets the edge colour show as a strip. The weight 700
 * merely asks for bold: Font puts the theme's semibold in its place.
 */
const styles = StyleSheet.create({
  frame: { width: 347, maxWidth: '100%', minHeight: 70, paddingVertical: 10, paddingHorizontal: 14 },
  edge: { paddingBottom: 4, borderRadius: 12, boxShadow: '0 0 12px rgba(0,0,0,0.12)' },
  card: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 12,
  },
  simple: { justifyContent: 'center' },
  main: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  wide: { flex: 1 },
  texts: { flexShrink: 1, gap: 6 },
  bold: { fontWeight: '700' },
  button: {
    minWidth: 50,
    height: 30,
    paddingHorizontal: 8,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
