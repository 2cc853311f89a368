/*
 * Draws a notice as a bordered card with a coloured mark and one or two lines of text. The
 * request's type picks both the mark and its colour, and without `text2` the second line is not
 * made at all. The card takes presses, and calls itself a button, only when the request brings an
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import type { ToastRequest } from '@/core/toast';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';
import { useTheme } from '@/theme/theme-provider';

import { Font } from '../text/font';
import { Answer } from './answer';

/**
 * Made once as the module loads, so the component types stay the same; made while drawing, the
 * mark would be mounted afresh each time.
 */
const ICONS = {
  success: icon({ grid: 24, size: 22, picture: lucide.circleCheck, line: 2 }),
  error: icon({ grid: 24, size: 22, picture: lucide.circleX, line: 2 }),
  info: icon({ grid: 24, size: 22, picture: lucide.info, line: 2 }),
};

/** The three plain kinds: it worked, it failed, good to know. */
export function Notice({ type, text1, text2, onPress }: ToastRequest) {
  const { theme } = useTheme();
  // Any other type falls back to `info`, so the lookups of mark and colour cannot miss.
  const kind = type === 'success' || type === 'error' ? type : 'info';
  const { good, bad, cool, card, line } = theme.colors;
  const Mark = ICONS[kind];
  return (
    <Answer
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'text'}
      onPress={onPress}
      style={[styles.card, { backgroundColor: card, borderColor: line }]}
    >
      <Mark color={{ success: good, error: bad, info: cool }[kind]} />
      <View style={styles.texts}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{text1}</Font>
        {!!text2 && <Font style={theme.fontColor.color6}>{text2}</Font>}
      </View>
    </Answer>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 20,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 6px 20px rgba(20,12,18,0.16)',
  },
  texts: { flexShrink: 1, gap: 2 },
});
