/*
 * Draws the bar over the top of the character page and cross-fades it with the scroll. The offset
 * arrives as a shared value, and two animated styles turn it into opposite opacities: the solid
 * ground fades in while the discs behind the buttons and the picture counter fade out. Because the
 * offset is read inside those styles, scrolling changes the bar without a React render. Presses go
 * to goBack or to the caller's onShare.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon107 } from '@/icons/icon-set';
import { IconBack } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { NAVIGATION_HEIGHT } from '@/ui/navigation-bar';
import { Font } from '@/ui/text/font';

/** After so much scrolling the bar has its own ground, and its controls need none. */
const FILLED = 120;

interface RoleBarProps {
  /** How far the page below is scrolled. */
  scroll: SharedValue<number>;
  /** "2/5" */
  counter: string;
  /**
   * Without it an empty box takes the place of the button. The row spreads its children with
   * space-between, so a third child has to remain or the counter would slide to the far edge.
   */
  onShare?: () => void;
}

/** Lies over the pictures; it fills in as they scroll away. */
export function RoleBar({ scroll, counter, onShare }: RoleBarProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The haze appends two hex digits of alpha to this colour, so it must be a six-digit hex string.
  // CC is 80 percent opaque and 00 is fully clear.
  const { card } = theme.colors;
  // Pads the row below the status bar. The haze is 1.6 times as tall: an inset of 50 makes it end
  // at 80.
  const { top } = useSafeAreaInsets();
  // The clamp holds the opacity between 0 and 1: an offset of 60 gives 0.5, 300 stays at 1, and an
  // overscroll to -40 stays at 0.
  const filling = useAnimatedStyle(() => ({ opacity: Math.max(0, Math.min(1, scroll.get() / FILLED)) }));
  // The exact complement of the filling: at an offset of 30 the ground has 0.25 and the discs and
  // counter 0.75.
  const backing = useAnimatedStyle(() => ({ opacity: 1 - Math.max(0, Math.min(1, scroll.get() / FILLED)) }));
  const disc = [styles.disc, theme.background.background1, backing];
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      {/* The clock and the battery keep the theme's colour, whatever picture lies under them. */}
      <LinearGradient colors={[`${card}CC`, `${card}00`]} style={[styles.haze, { height: top * 1.6 }]} />
      <Animated.View style={[StyleSheet.absoluteFill, theme.background.background1, filling]} />
      <View style={styles.row}>
        <IconButton label={localize('common.spoken.back')} onPress={goBack}>
          <Animated.View style={disc} />
          <IconBack width={20} height={20} color={theme.fontColor.color1.color} />
        </IconButton>
        <View style={styles.counter}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.pill, backing]} />
          <Animated.View style={backing}>
            <Font style={styles.white}>{counter}</Font>
          </Animated.View>
        </View>
        {onShare ? (
          <IconButton label={localize('common.spoken.share')} onPress={onShare}>
            <Animated.View style={disc} />
            <Icon107 width={20} height={20} color={theme.fontColor.color1.color} />
          </IconButton>
        ) : (
          <View style={styles.side} />
        )}
      </View>
    </View>
  );
}

/**
 * The bar is absolute, so it takes no height from the page, and its zIndex keeps it above the
 * scroll view that follows it in the parent.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  haze: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: {
    height: NAVIGATION_HEIGHT,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  disc: { position: 'absolute', width: 32, height: 32, borderRadius: 16 },
  counter: { minWidth: 48, height: 18, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  pill: { borderRadius: 9, backgroundColor: 'rgba(0,0,0,0.45)' },
  white: { color: '#fff' },
  side: { width: 44 },
});
