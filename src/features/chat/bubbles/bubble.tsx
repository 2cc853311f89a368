import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { FACE } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** From the outer edge of a face to the bubble beside it. */
export const BESIDE_FACE = FACE + 5;
export const EDGE = 10;

/** Where the rows of each side stand in a list. The free side of a reply has room for its translate button. */
export const ROW = StyleSheet.create({
  user: { paddingVertical: 8, paddingLeft: 25, paddingRight: EDGE },
  char: { paddingVertical: 8, paddingLeft: EDGE, paddingRight: 47 },
});

/** The box of what somebody said; its square corner points at the speaker. */
export function Bubble({ side, style, ...rest }: ViewProps & { side: 'user' | 'char' }) {
  const { brandSoft, card, line } = useTheme().theme.colors;
  // A shadow alone is lost on the dark ground.
  const look = { backgroundColor: side === 'user' ? brandSoft : card, borderColor: line };
  return <View {...rest} style={[styles.bubble, styles[side], look, style]} />;
}

/** A feeling that hangs from the lower edge of the bubble before it. It takes its room, so it covers nothing. */
export function EmojiBadge({ side, emoji }: { side: 'user' | 'char'; emoji: string | undefined }) {
  const { background, font } = useTheme().theme;
  return (
    <View style={[styles.badge, side === 'user' ? background.background22 : background.background18]}>
      <Font style={font.font14}>{emoji}</Font>
    </View>
  );
}

/** Under a text that the moderation holds back. Without `onPress` it is only read. */
export function NoticeLink({ children, onPress }: { children: ReactNode; onPress?: () => void }) {
  const { theme } = useTheme();
  if (!children) return null;
  const label = (
    <Font style={[styles.link, theme.fontWeight.semibold, theme.fontColor.color1]}>{children}</Font>
  );
  return onPress ? (
    <Press accessibilityRole="link" hitSlop={8} onPress={onPress}>
      {label}
    </Press>
  ) : (
    label
  );
}

const SHADOW = '0 1px 3px rgba(20,12,18,0.12)';

const styles = StyleSheet.create({
  bubble: {
    flexShrink: 1,
    minHeight: 36,
    justifyContent: 'center',
    paddingVertical: 9,
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: SHADOW,
  },
  user: { borderBottomRightRadius: 0 },
  char: { borderBottomLeftRadius: 0 },
  badge: {
    width: 36,
    height: 24,
    marginTop: -6,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: SHADOW,
  },
  link: { marginVertical: 5 },
});
