/*
 * Builds the golden surfaces of the dream screens out of gradients, borders and small pictures: a
 * panel, a button face and a pill. None of them handles presses; a caller wraps them in something
 * pressable. The backgrounds are positioned absolutely, so the content alone gives a surface its
 * size, and the children come last so that they are painted above the decoration.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { GOLD, PICTURES, WHITE } from './dream-look';

interface GildedProps {
  /**
   * Applied after the built-in style and therefore wins over it: callers set the padding and width
   * here, and the intro popup its border too.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * One corner picture serves all four places. It is used as drawn at the top left, mirrored
 * sideways at the top right, mirrored downwards at the bottom left, and turned both ways at the
 * bottom right. The offset of 6 puts it just inside the frame.
 */
const CORNERS = [
  { top: 6, left: 6 },
  { top: 6, right: 6, transform: [{ scaleX: -1 }] },
  { bottom: 6, left: 6, transform: [{ scaleY: -1 }] },
  { bottom: 6, right: 6, transform: [{ scale: -1 }] },
];

/** A dark panel in a golden frame. Laid out, not painted whole, so that it fits every screen and language. */
export const GildedPanel = ({ style, children }: GildedProps) => (
  <View style={[styles.panel, style]}>
    <LinearGradient colors={['#2B2468', '#171543', '#251A55']} style={styles.panelGround} />
    <View pointerEvents="none" style={styles.innerLine} />
    {CORNERS.map((corner, index) => (
      <View key={index} pointerEvents="none" style={[styles.corner, corner]}>
        <Image source={PICTURES.corner} style={StyleSheet.absoluteFill} />
      </View>
    ))}
    {children}
  </View>
);

/** The face of a button: a glowing jewel in a golden rim. */
export const Jewel = ({ style, children }: GildedProps) => (
  <View style={[styles.jewel, style]}>
    <LinearGradient
      colors={['#4A47C9', '#7B4FD6', '#C0569F']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.jewelGround}
    />
    <LinearGradient colors={['#FFFFFF38', '#FFFFFF00', '#FFFFFF00']} style={styles.gloss} />
    {children}
  </View>
);

/** The face of the button that leads to past dreams. */
export function HistoryPill({ title }: { title: string }) {
  // The title may shrink and wrap between the two stars, which keep their size, so a long
  // translation makes the pill taller than its least height of 34.
  const { theme } = useTheme();
  return (
    <View style={styles.pill}>
      <Image source={PICTURES.star} style={styles.star} />
      <Font style={[theme.font.font14, WHITE, styles.pillTitle]}>{title}</Font>
      <Image source={PICTURES.star} style={styles.star} />
    </View>
  );
}

/**
 * Nothing here clips its content, so the grounds need rounded corners of their own. The panel's
 * ground has 18.5, the outer radius of 20 less the border of 1.5; with square corners it would
 * stick out of the frame. If the radius or the border changes, the ground has to follow.
 */
const styles = StyleSheet.create({
  panel: {
    borderRadius: 20,
    borderWidth: 1.5,
    borderColor: GOLD,
    boxShadow: '0 0 28px rgba(140,110,255,0.4)',
  },
  panelGround: { position: 'absolute', inset: 0, borderRadius: 18.5 },
  innerLine: { position: 'absolute', inset: 5, borderRadius: 14, borderWidth: 1, borderColor: `${GOLD}55` },
  corner: { position: 'absolute', width: 64, height: 64 },
  jewel: {
    minHeight: 68,
    borderRadius: 36,
    borderWidth: 1.5,
    borderColor: GOLD,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 0 22px rgba(196,140,255,0.55)',
  },
  jewelGround: { position: 'absolute', inset: 0, borderRadius: 35 },
  gloss: { position: 'absolute', inset: 3, borderRadius: 32, borderWidth: 1, borderColor: '#FFFFFF33' },
  pill: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: `${GOLD}88`,
    backgroundColor: '#171543AA',
  },
  pillTitle: { flexShrink: 1, textAlign: 'center' },
  star: { width: 20, height: 20 },
});
