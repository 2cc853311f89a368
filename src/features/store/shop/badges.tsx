/*
 * Draws the two badges of a heart pack: a golden tab laid over the pack's corner and a bubble that
 * stands in the row beside the amount. Both show just what they are given; HeartPackCard decides
 * when they appear.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { IconHeart } from '@/icons/store-icons';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

const GOLD = ['#FFE29A', '#F2B84B'] as const;
/**
 * Fixed like the gold beneath it, so the contrast stays the same in each theme.
 */
const ON_GOLD = '#5A3207';

/** The golden tab on the top right corner of a pack on sale. */
export function IconBigSale({ label }: { label: string }) {
  const { theme } = useTheme();
  return (
    <LinearGradient colors={GOLD} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.sale}>
      <Font style={[theme.fontWeight.semibold, { color: ON_GOLD }]}>{label}</Font>
    </LinearGradient>
  );
}

/** The bubble with the hearts that come on top. */
export function IconPayMessages({ amount }: { amount: number }) {
  const { theme } = useTheme();
  const text = [theme.fontWeight.semibold, theme.fontColor.color8];
  return (
    <View style={[styles.bubble, theme.background.background4]}>
      <Font style={text}>+</Font>
      <IconHeart width={16} height={16} color={theme.colors.onBrand} />
      <Font style={text}>{amount}</Font>
    </View>
  );
}

/**
 * The tab is absolute and stands 12 of its 23 above its parent, so the parent has to leave room
 * there. The bubble is an ordinary item of its row.
 */
const styles = StyleSheet.create({
  sale: {
    position: 'absolute',
    top: -12,
    right: 0,
    minWidth: 116,
    height: 23,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderBottomRightRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bubble: {
    height: 24,
    paddingHorizontal: 7,
    borderRadius: 12,
    borderBottomLeftRadius: 3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 1,
  },
});
